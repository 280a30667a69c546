/*
 * Covers the camera with a hint to turn the phone, as long as the parent says that it is held
 * upright. It stays mounted while hidden, so its effect can report each new showing. The one way
 * out that it offers leads to the gallery of all rooms.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SV_SCREEN_MAPPER, type SVStep } from '../SV_SCREEN_MAPPER';
import { SVSelector } from '../selfVerification';
import { sendSVEvents } from '../sendSVEvents';
import { getTranslation } from '../svTranslation';
import { CameraLayer } from './CameraLayer';
import { CustomEllipse } from './CustomEllipse';

interface SVLandscapeBlockerProps {
  isVisible?: boolean;
  /** What its event tells. */
  eventLabel: Readonly<Record<string, unknown>>;
  onUpdate: (step: SVStep) => void;
}

/** Rooms are photographed with the phone held sideways: until it is, this lies over the camera. */
export const SVLandscapeBlocker = ({ isVisible = false, eventLabel, onUpdate }: SVLandscapeBlockerProps) => {
  const lang = useSellerSelector(SVSelector.getSelectedLanguage);
  const { top } = useDeviceInsets();
  // An effect event reads the newest label without being a dependency. The camera passes a new
  // label object at each render, so as a dependency it would send the event again and again.
  const tell = useEffectEvent(() => sendSVEvents(SV_ACTIONS.CAMERA_ANIMATION, eventLabel));
  // Sends once per showing: upright, sideways and upright again makes two events.
  useEffect(() => {
    if (isVisible) tell();
  }, [isVisible]);
  // The camera's own close button lies beneath this layer, so another way out is needed. It names
  // its step rather than using onBack.
  const leave = (): void => onUpdate(SV_SCREEN_MAPPER.finalGallery);
  // Below the hooks, which have to run in the same order at each render.
  if (!isVisible) return null;
  return (
    <CameraLayer style={styles.middle} testID="svLandscapeBlocker">
      <CustomEllipse />
      <Smartphone color={ROLES.light.accent} size={56} strokeWidth={1.5} style={styles.phone} />
      <RoleText style={styles.text}>{getTranslation(lang, 'holdInLandScapeMode')}</RoleText>
      <PressArea
        accessibilityLabel="Back to your photos"
        hitSlop={8}
        onPress={leave}
        style={[styles.back, { top: top + 16 }]}
        testID="svToGallery"
      >
        <ArrowLeft color={COLORS.white} size={24} />
      </PressArea>
    </CameraLayer>
  );
};

/**
 * The icon is an upright phone, so a quarter turn shows how to hold it. The arrow is absolute and
 * stays out of the centred column.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', rowGap: 16 },
  phone: { transform: [{ rotate: '90deg' }] },
  text: { maxWidth: 160, fontSize: scale(16), lineHeight: scale(22), fontWeight: '500', textAlign: 'center' },
  back: {
    position: 'absolute',
    left: 16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
