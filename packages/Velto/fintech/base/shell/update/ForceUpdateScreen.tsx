/*
 * Draws the full-page notice that asks for an update, with a button to the platform's app store
 * and a way back. Its texts come from the force-update rule in the store, with fixed ones where
 * the rule has none. It sends no request itself, so it relies on the rule having been fetched
 * before and follows the store if that changes.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { consoleLine } from '@tavreno/common/platform/consoleLine';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { isIos } from '@tavreno/common/platform/platform';
import { APPSTORE_LINK_TO_APP, PLAYSTORE_LINK_TO_APP } from '@tavreno/common/shared/constants/appLinks';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { BackgroundImageView } from '@tavreno/common/ui/images/BackgroundImageView';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { StatusMessageCard } from '../../support/maintenance/StatusMessageCard';
import { SUPPORT_IMAGES } from '../../support/SUPPORT_IMAGES';
import { AppUpdateSelectors } from './AppUpdateSelectors';

/**
 * A store that can't be opened is only logged; the notice stays, and the button can be pressed
 * again.
 */
const openStore = (): void => {
  openUrl(isIos() ? APPSTORE_LINK_TO_APP : PLAYSTORE_LINK_TO_APP).catch((error: unknown) =>
    consoleLine('An error occurred', error),
  );
};

/** In place of paying, until the app is updated. */
export const ForceUpdateScreen = () => {
  // PocVersionWrapper replaces the paying page with this one instead of laying it on top, so a
  // step back leads to what was beneath that page.
  const navigation = useSuiteNavigation();
  // The rule may be undefined, and fieldsOf still gives an object to take the two texts from. Each
  // passes through textOf below, and an empty result gives way to the fixed words, so the card
  // isn't left blank.
  const { forceUpdateMsgHeader, forceUpdateMsgSubHeader } = fieldsOf(
    useSuiteSelector(AppUpdateSelectors.forceUpdateConfig),
  );
  return (
    <DarkLook value>
      <FocusAwareStatusBar />
      <BackgroundImageView resizeMode="cover" source={SUPPORT_IMAGES.forceUpdateBg} style={styles.page}>
        <SafeAreaView style={styles.safe}>
          <HeaderBackButton color={COLORS.white} onPress={() => backPress(navigation)} style={styles.back} />
          <View style={styles.middle}>
            <StatusMessageCard
              icon={SUPPORT_IMAGES.cloudIcon}
              onPressPrimary={openStore}
              primaryText={textOf(forceUpdateMsgHeader) || 'Please update the app'}
              secondaryButtonText={otherServicesStrings.updateNow}
              secondaryText={textOf(forceUpdateMsgSubHeader) || 'This version can’t take payments any more.'}
            />
          </View>
        </SafeAreaView>
      </BackgroundImageView>
    </DarkLook>
  );
};

/**
 * Each layer needs its flex: 1, or the middle would shrink to the card and have no room to centre
 * it in. The bottom padding of 72 against 24 at the top lifts the card 24 points above the centre.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  safe: { flex: 1 },
  back: { marginVertical: 16 },
  middle: { flex: 1, justifyContent: 'center', padding: 24, paddingBottom: 72 },
});
