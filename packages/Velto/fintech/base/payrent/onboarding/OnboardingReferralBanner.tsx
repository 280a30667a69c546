/*
 * Shows the referral message to someone who arrived through an invitation link, and reports that
 * it was seen. Selectors supply the message, the invite code and the onboarding step; together
 * they decide whether the banner is drawn and when it is reported. The event names the screen by
 * the step, where that step has a name.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { EA, EC } from '../shared/payRentEvents';
import { POCSelectors } from '../state/POCSelectors';

interface SeenBanner {
  activeIndex: number;
  isLoggedIn?: boolean;
}

const screenOf = ({ activeIndex, isLoggedIn }: SeenBanner): string | undefined => {
  if (activeIndex === 1) return 'amount_screen';
  if (activeIndex === 2) return 'account_screen';
  // Step 3 has a name only for someone logged in. For step 3 without a login, or step 4, the
  // result is undefined, and the event goes out with an empty payload.
  return activeIndex === 3 && isLoggedIn ? 'final_screen' : undefined;
};

export const referralBannerEvent = (seen: SeenBanner): void => {
  const screen = screenOf(seen);
  trackEvent(EC.REFERRAL_DISCOUNT_BANNER, EA.SEEN, screen ? { screen } : {});
};

/** The back end writes "\\b" at both ends of what stands out. */
const MARKER = '\\b';

/** Tells a newcomer what a friend's invitation is worth. */
export const OnboardingReferralBanner = () => {
  const message = useSuiteSelector(ReferralSelectors.getReferralHeaderMsg);
  const code = useSuiteSelector(ReferralSelectors.getInviteCodeText);
  const isFromLink = useSuiteSelector(ReferralSelectors.getFromDeeplink);
  const isReturning = useSuiteSelector(POCSelectors.getIsReturningUser);
  const activeIndex = useSuiteSelector(POCSelectors.getPocOnboardingIndex);
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  // All four conditions must hold: not a returning user, a link flag that is exactly true, a
  // message and a code. A flag that isn't set yet counts as no.
  const isShown = !isReturning && isFromLink === true && message !== '' && Boolean(code);

  // False while hidden, otherwise a text that stands for this very sighting. The effect depends on
  // it alone, so a new step, code or message is reported again, but an ordinary render is not.
  const shown = isShown && `${activeIndex} ${code} ${message}`;
  // The effect event reads the latest login state without making it a dependency, so logging in
  // does not by itself send a second report.
  const report = useEffectEvent(() => referralBannerEvent({ activeIndex, isLoggedIn }));
  useEffect(() => {
    if (shown) report();
  }, [shown]);

  if (!isShown) return null;
  // "Get \b50\b off" splits into "Get ", "50" and " off", and the piece at index 1 is bold. Text
  // without marks is a single plain piece; a second marked phrase would land at index 3 and stay
  // plain.
  return (
    <Gradient colors={[VELTO_COLORS.green_2E, VELTO_COLORS.black2]} style={styles.banner}>
      <BaseText look={styles.text}>
        {message.split(MARKER).map((piece, index) => (
          <BaseText key={index} look={index === 1 ? styles.bold : undefined}>
            {piece}
          </BaseText>
        ))}
      </BaseText>
    </Gradient>
  );
};

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: VELTO_COLORS.paleGreen28,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  text: { ...TEXT_STYLES.note, color: VELTO_COLORS.greenCyan, textAlign: 'center' },
  bold: { ...FONTS.getFontStyle('500'), color: VELTO_COLORS.seafoamBlue2 },
});
