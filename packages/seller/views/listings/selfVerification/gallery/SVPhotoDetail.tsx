/*
 * Shows one photo with the choice to retake or remove it. It changes nothing itself: both buttons
 * call back to the flow, which updates the plan and picks the next step.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PanelButtons } from '../PanelButtons';
import type { SVPhoto } from '../selfVerificationActions';
import { StepFooter } from '../StepFooter';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';

/**
 * The flow spreads its common props over each step; this one needs no onUpdate, as its callbacks
 * already decide where to go.
 */
interface SVPhotoDetailProps extends Pick<SVStepProps, 'id' | 'service' | 'onBack'> {
  photo: SVPhoto;
  onRemove: () => void;
  /**
   * The photo stays in the plan until the camera has a new one, so going back loses nothing.
   */
  onRetake: () => void;
}

/** A single photo, as a whole. */
export const SVPhotoDetail = ({ id, service, photo, onBack, onRemove, onRetake }: SVPhotoDetailProps) => (
  <Screen
    footer={
      <StepFooter id={id} service={service}>
        <PanelButtons
          main={{ title: SV_TEXTS.RETAKE, onPress: onRetake, testID: 'svRetakePhoto' }}
          other={{ title: SV_TEXTS.REMOVE, onPress: onRemove, testID: 'svRemovePhoto' }}
        />
      </StepFooter>
    }
    onBack={onBack}
    scroll={false}
    testID="svPhotoDetail"
    title={photo.roomType}
  >
    <View style={styles.frame}>
      <Picture
        accessibilityLabel={photo.roomType}
        resizeMode="contain"
        source={{ uri: photo.path }}
        style={styles.photo}
      />
    </View>
  </Screen>
);

/**
 * The picture gets its size from flex alone. That works because the page doesn't scroll: scrolling
 * content has no fixed height to fill.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, padding: 16, backgroundColor: ROLES.light.page },
  photo: { flex: 1 },
});
