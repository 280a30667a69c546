/*
 * Shows the rejected photo large, with the reasons and one button to take it again. The prompt
 * only reads the request; the camera screen owns it, and deletes the photo's file once the request
 * is dropped.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { RetakeRequest } from '../capture/useCapture';
import { SV_TEXTS } from '../SV_TEXTS';
import { CameraLayer } from './CameraLayer';
import { Turned } from './Turned';

interface SVRetakePromptProps {
  request: RetakeRequest;
  isSideways: boolean;
  onRetake: () => void;
}

/** Shows a photo that can’t be used, and says why. */
export const SVRetakePrompt = ({ request, isSideways, onRetake }: SVRetakePromptProps) => {
  const { photoData, isBlur, isBright, isDull } = request;
  // Several flags may hold at once: a photo both blurred and dark gives two lines, in this order.
  // Without any, the heading stands alone. The texts serve as keys, so they have to differ.
  const reasons = [
    ...(isBlur ? [SV_TEXTS.BLURRED] : []),
    ...(isBright ? [SV_TEXTS.TOO_BRIGHT] : []),
    ...(isDull ? [SV_TEXTS.TOO_DARK] : []),
  ];
  // Sideways, the photo stands beside a column 240 wide; upright, it stands above the text.
  return (
    <CameraLayer style={styles.cover} testID="svRetakePrompt">
      <DarkLook value>
        <Turned isSideways={isSideways} style={[styles.page, isSideways && styles.wide]}>
          <Picture resizeMode="contain" source={{ uri: photoData.path }} style={styles.photo} />
          <View style={isSideways ? styles.beside : styles.below}>
            <RoleText accessibilityLiveRegion="polite" kind="heading">
              {SV_TEXTS.RETAKE_TITLE}
            </RoleText>
            {reasons.map((reason) => (
              <RoleText key={reason}>{reason}</RoleText>
            ))}
            <PrimaryButton
              onPress={onRetake}
              style={styles.button}
              testID="svRetake"
              title={SV_TEXTS.RETAKE}
            />
          </View>
        </Turned>
      </DarkLook>
    </CameraLayer>
  );
};

/**
 * The cover replaces the layer's half-clear black. The photo takes all the room that the text
 * leaves.
 */
const styles = StyleSheet.create({
  cover: { backgroundColor: ROLES.dark.page },
  page: { gap: 16, padding: 24 },
  wide: { flexDirection: 'row', alignItems: 'center' },
  photo: { flex: 1, alignSelf: 'stretch' },
  below: { rowGap: 8 },
  beside: { width: 240, rowGap: 8 },
  button: { marginTop: 8 },
});
