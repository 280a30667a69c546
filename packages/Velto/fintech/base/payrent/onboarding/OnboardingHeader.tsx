/*
 * Draws the bar at the top of a payment form: a back button, a title that may double as the switch
 * for the category list, and the progress in words and as a bar. It holds no state; the caller
 * says whether the list is open and which step it is.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { changeCategoryHeaderTestIds, onboardingHeaderTestIds } from './onboardingTestIds';

/**
 * Also used by OnboardingCategorySwitcher to place its list, so the header has to be exactly this
 * tall. Padding or a border that added to it would make the list overlap the header or leave a
 * gap.
 */
export const ONBOARDING_HEADER_HEIGHT = 56;
/** A first payment takes three pages; the summary is another look at the last one. */
const STEPS = 3;

interface OnboardingHeaderProps {
  /** What is paid. */
  title: string;
  /** Opens and closes the list of categories. Without it the category stays. */
  onTitlePress?: () => void;
  /**
   * Matters only together with onTitlePress: without that there is neither an arrow to turn nor an
   * expanded state to announce.
   */
  isListOpen?: boolean;
  onBackPress: () => void;
  /** How far the payer has come. A form that is a single page has none. */
  step?: number;
}

/** The header of every page on which a payment is typed. */
export const OnboardingHeader = ({
  title,
  onTitlePress,
  isListOpen = false,
  onBackPress,
  step,
}: OnboardingHeaderProps) => {
  const { card, quiet } = useRoles();
  // Steps count from 1 and are capped at 3. Step 2 reads "Step 2 of 3" with the bar at two thirds;
  // the summary's step 4 reads "Step 3 of 3" with a full bar. Without a step both the words and
  // the bar are left out.
  const current = step && Math.min(step, STEPS);
  // The presence of onTitlePress switches the title as a whole: with it the title is a button with
  // a hint and an arrow, without it a disabled area announced as a header.
  return (
    <View style={[styles.header, { backgroundColor: card }]} testID={onboardingHeaderTestIds.header}>
      <View style={styles.row}>
        <HeaderBackButton
          color={COLORS.white}
          onPress={onBackPress}
          resourceID={onboardingHeaderTestIds.backIcon}
        />
        <PressArea
          accessibilityHint={onTitlePress && 'Changes the category'}
          accessibilityRole={onTitlePress ? 'button' : 'header'}
          accessibilityState={onTitlePress && { expanded: isListOpen }}
          disabled={!onTitlePress}
          onPress={onTitlePress}
          style={styles.title}
          testID={changeCategoryHeaderTestIds.CHANGE_CATEGORY_BUTTON}
        >
          <RoleText accessibilityRole="text" kind="heading" numberOfLines={2} style={styles.text}>
            {title}
          </RoleText>
          {onTitlePress && (
            <KitImage
              source={COMMON_ICONS.arrowGreyDown}
              style={[styles.arrow, isListOpen && styles.up]}
              tintColor={quiet}
            />
          )}
        </PressArea>
        {current && (
          <RoleText kind="note" tone="quiet">
            {`Step ${current} of ${STEPS}`}
          </RoleText>
        )}
      </View>
      {current && <OnboardingProgressBar currStep={current} finalStep={STEPS} />}
    </View>
  );
};

/**
 * The height is fixed and the row takes what the progress bar leaves, so pages with and without
 * steps have equally tall headers. The title text may shrink, which keeps room for the arrow
 * beside a long title.
 */
const styles = StyleSheet.create({
  header: { height: ONBOARDING_HEADER_HEIGHT },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 16 },
  title: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 19 },
  arrow: { width: 12, height: 12 },
  up: { transform: [{ rotate: '180deg' }] },
});
