import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import {
  PhotoRefused,
  pickPhotos,
  type PhotoSource,
  type PickedPhoto,
} from '@tavreno/common/platform/photoPicker';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, showModal } from '../modalBox';

const WAYS = [
  { from: 'camera', title: 'Take a photo', Icon: Camera },
  { from: 'gallery', title: 'Choose from your photos', Icon: Images },
] as const;

/** The question alone, for a box that must stay open. */
export const PhotoSources = ({ onChoose }: { onChoose: (from: PhotoSource) => void }) => (
  <View style={styles.ways}>
    {WAYS.map(({ from, title, Icon }) => (
      <PressArea key={from} onPress={() => onChoose(from)} style={styles.way} testID={`photoFrom_${from}`}>
        <Icon color={ROLES.light.accent} size={24} />
        <RoleText kind="button">{title}</RoleText>
      </PressArea>
    ))}
  </View>
);

const REFUSED = {
  camera: 'Tavreno may not use your camera. You can allow it in your phone’s settings.',
  gallery: 'Tavreno may not see your photos. You can allow it in your phone’s settings.',
};

/** Takes photos from one of both. Who has forbidden it is told where to allow it. */
export const takePhotos = async (from: PhotoSource, most = 1): Promise<PickedPhoto[]> => {
  try {
    return await pickPhotos(from, most);
  } catch (error) {
    if (!(error instanceof PhotoRefused)) throw error;
    showAlert('', REFUSED[from], [
      { text: 'Not now' },
      { text: 'Open settings', onPress: () => NewBridgeModule.openSettings() },
    ]);
    return [];
  }
};

/** Asks where photos come from, and takes them there. None, when the person changes their mind. */
export const askForPhotos = (most = 1): Promise<PickedPhoto[]> =>
  new Promise((resolve, reject) => {
    let from: PhotoSource | undefined;
    showModal({
      renderedComponent: () => (
        <PhotoSources
          onChoose={(chosen) => {
            from = chosen;
            hideModal();
          }}
        />
      ),
      onModalClose: () => {
        if (from) takePhotos(from, most).then(resolve, reject);
        else resolve([]);
      },
    });
  });

const styles = StyleSheet.create({
  // The box is dragged by its upper 50 points: what lies beneath takes no press.
  ways: { paddingTop: 50, paddingBottom: 8 },
  way: { flexDirection: 'row', alignItems: 'center', columnGap: 16, minHeight: 56, paddingHorizontal: 20 },
});
