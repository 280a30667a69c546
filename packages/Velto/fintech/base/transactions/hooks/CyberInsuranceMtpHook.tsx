/*
 * Draws a card that promotes the insurance against fraud and leads to its landing page. A list
 * doesn't use the card directly but goes through the host at the end, which draws it for one type
 * of hook and nothing for others. The card reports once when it is mounted and again at each
 * press, with the same label, so the two events can be set against each other.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { GradientBorder } from '@tavreno/common/ui/surfaces/GradientBorder';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { hideInPocApp } from '../../rewards/promos/hideInPocApp';
import { trackEvent } from '../../shared/analytics';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { mtpScreenTestId } from '../mtpScreenTestId';
import { TRANSACTION_IMAGES } from '../TRANSACTION_IMAGES';
import { EL } from '../transactionEvents';
import { HookButton } from './HookButton';
import type { HookType } from './listHooks';

/**
 * Kept outside the component, since it is the same for every card and both events.
 */
const LABEL = { hook_name: EL.MTP, hook_type: 'ilp' };

/** It fades out towards the top. */
const BORDER = {
  colors: ['rgba(101,142,123, 0.33)', 'rgba(89,89,89, 0)'],
  start: { x: 0.394, y: 0.762 },
  end: { x: 0.382, y: 0 },
};

/** Offers the insurance against fraud to who pays. */
export const CyberInsuranceMtpHook = hideInPocApp(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useSuiteNavigation();
  // The empty list makes this run once for each mount and not on every render. It counts as seen
  // when mounted, even if the card is still below the edge of the screen.
  useEffect(() => trackEvent(EC.INSURANCE_HOOKS, EA.SECTION_SEEN, LABEL), []);
  // The type tells the landing page which insurance to show.
  const open = (): void => {
    navigation.navigate('InsuranceLandingPage', { type: 'CYBER_INSURANCE' });
    trackEvent(EC.INSURANCE_HOOKS, EA.CLICKED, LABEL);
  };
  // The order of the children is the order of drawing: the ground lies at the bottom, the border
  // over it, then the texts and the picture.
  return (
    <View style={[styles.card, style]} testID={mtpScreenTestId.insuranceCard}>
      <View style={styles.ground}>
        <KitImage resizeMode="cover" source={TRANSACTION_IMAGES.hookMask} style={styles.mask} />
      </View>
      <GradientBorder borderRadius={10} borderWidth={2} gradientProps={BORDER} />
      <View style={styles.texts}>
        <BaseText look={styles.title}>{APP_CONSTANTS.INSURANCE_MTP_HOOK_TITLE}</BaseText>
        <BaseText look={styles.text}>{APP_CONSTANTS.INSURANCE_MTP_HOOK_DESC}</BaseText>
        <HookButton
          onPress={open}
          resourceID={mtpScreenTestId.insuranceKnowMoreButton}
          style={styles.button}
          title={APP_CONSTANTS.KNOW_MORE}
        />
      </View>
      <KitImage resizeMode="contain" source={TRANSACTION_IMAGES.hook} style={styles.picture} />
    </View>
  );
});

interface InsuranceHookHostProps {
  /**
   * May be left out: then nothing is drawn.
   */
  type?: HookType;
  style?: StyleProp<ViewStyle>;
}

/** What a list promotes, if anything. */
export const InsuranceHookHost = ({ type = '', style }: InsuranceHookHostProps) =>
  type === 'CYBER_INS_HOOK' ? <CyberInsuranceMtpHook style={style} /> : null;

/**
 * The ground is inset by 2 on each side, the width of the gradient border, and its radius of 8 is
 * the card's 10 less those 2, so the curves run parallel. If the border's width changes, these
 * have to change with it. The texts take whatever width the picture, fixed at 100, leaves over.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 15,
    padding: 16,
    borderRadius: 10,
  },
  ground: {
    position: 'absolute',
    top: 2,
    right: 2,
    bottom: 2,
    left: 2,
    borderRadius: 8,
    backgroundColor: '#202927',
    overflow: 'hidden',
  },
  mask: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 8 },
  title: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 19, color: COLORS.white },
  text: { ...FONTS.getFontStyle('400'), fontSize: 12, lineHeight: 17, color: COLORS.white, opacity: 0.6 },
  button: { alignSelf: 'flex-start', width: 104, marginTop: 8 },
  picture: { width: 100, height: 100 },
});
