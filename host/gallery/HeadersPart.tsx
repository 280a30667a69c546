/*
 * Shows the screen header and the section header in their variants: long titles, text or icon at
 * the right, white for a modal, no back button, animated. All but one are fixed props. The
 * animated one owns two shared values that the header follows, and a button that drives them.
 */
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { HEADER_HEIGHT, ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import { SectionHeader } from '@tavreno/common/ui/headers/SectionHeader';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Example, Examples } from './Examples';

const LONG = 'Transactions of your tenants in Koramangala';

/**
 * Height and opacity are shared values, so the animation runs without rendering this component
 * again.
 */
const ShrinkingHeader = () => {
  const height = useSharedValue(HEADER_HEIGHT);
  const opacity = useSharedValue(1);
  const toggle = (): void => {
    // Anything below full height counts as small. At rest the header goes from HEADER_HEIGHT to 20
    // and back; a press halfway through shrinking already makes it grow again, and one during
    // growth leaves the target at full height. This needs HEADER_HEIGHT to be above 20.
    const isSmall = height.value < HEADER_HEIGHT;
    height.set(withTiming(isSmall ? HEADER_HEIGHT : 20));
    // Follows the same flag as the height and uses the same default timing, so both changes run
    // together.
    opacity.set(withTiming(isSmall ? 1 : 0.3));
  };
  return (
    <>
      <ScreenHeader headerHeight={height} headerTitle="Pay rent" isAnimated opacity={opacity} />
      <ActionButton
        buttonType="TEXT"
        containerStyle={{ margin: 16 }}
        onPress={toggle}
        title="Shrink or grow"
      />
    </>
  );
};

/**
 * In the modal example the left side is turned by -90 degrees, which makes an arrow that points
 * left point down. Its header and status bar share one white, and the bar's content is dark to
 * stay readable on it.
 */
export const HeadersPart = () => (
  <Examples>
    <Example title="ScreenHeader">
      <ScreenHeader headerTitle="Pay rent" />
    </Example>
    <Example title="Long title, text at the right">
      <ScreenHeader headerRightTitle="Clear" headerTitle={LONG} />
    </Example>
    <Example title="White, for a modal">
      <ScreenHeader
        backAction={() => {}}
        headerLeftStyle={{ transform: [{ rotate: '-90deg' }] }}
        headerStyle={{ backgroundColor: COLORS.white }}
        headerTintColor={COLORS.black2}
        headerTitle="Property type"
        statusBarColor={COLORS.white}
        statusBarStyle="dark-content"
      />
    </Example>
    <Example title="Without back button, with an icon">
      <ScreenHeader
        headerRight={
          <KitImage source={COMMON_ICONS.whiteShareIcon} style={{ width: 24, height: 24, marginRight: 16 }} />
        }
        headerTitle="News"
        showBackButton={false}
      />
    </Example>
    <Example title="Animated">
      <ShrinkingHeader />
    </Example>
    <Example title="SectionHeader">
      <SectionHeader />
    </Example>
    <Example title="With both buttons and long texts">
      <SectionHeader
        data={{
          title: 'Residential projects that home seekers in Bengaluru like most',
          subtitle: 'Take a look around before you visit, and compare what the neighbours say about them',
        }}
        showNavigateBtn
        showSeeAllBtn
      />
    </Example>
    <Example title="With a chevron">
      <SectionHeader data={{ title: 'Ratings', subtitle: 'What residents say' }} showNavigateBtn />
    </Example>
  </Examples>
);
