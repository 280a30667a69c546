/*
 * Draws the page that tells an owner the trial has ended and offers the paid packages. The panel
 * around it hands in the navigation and a way to close. Being seen and being pressed are both
 * reported with the same origin fields, and a press then leads to the package page and closes the
 * panel. Its wording and picture come from the trial's shared texts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';
import { FREE_TRIAL_IMAGES, freeTrialTexts } from './freeTrialTexts';
import { TRIAL_GREEN, type TrialNavigation } from './TrialNavigation';

const { freemiumExpired, freemiumExtraInfo } = freeTrialTexts;
/**
 * Joined to both events below. The package page gets its own origin from `freemiumExtraInfo`
 * instead, so changing one leaves the other as it was.
 */
const FROM = { from: 'freemium_expired', screen: SCREENS.OWNER_DASHBOARD };

/** Says that a trial has ended, and how to go on. */
export const FreemiumExpiredScreen = ({ navigation, navigateAfterClose }: TrialNavigation) => {
  // The empty list makes this run on mount and not again on a redraw, so one showing counts as one
  // view.
  useEffect(() => trackEvent(EC.FREE_TRIAL_POPUP, EA.SEEN, FROM), []);
  // Closing comes last: the route is asked for and the click reported while the page is still up,
  // and only then is the panel told it can go.
  const press = (): void => {
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', freemiumExtraInfo);
    trackEvent(EC.FREE_TRIAL_POPUP, EA.CLICK, { btn: freemiumExpired.bottomActionCTA, ...FROM });
    navigateAfterClose();
  };
  return (
    <View style={styles.page} testID="freemiumExpired">
      <KitImage source={FREE_TRIAL_IMAGES.deleteExtraIcon} style={styles.picture} />
      <RoleText kind="title" style={styles.title}>
        {freemiumExpired.title}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {freemiumExpired.subTitle}
      </RoleText>
      <ActionButton
        backgroundColor={TRIAL_GREEN}
        containerStyle={styles.button}
        onPress={press}
        title={freemiumExpired.bottomActionCTA}
        titleColor={COLORS.white}
        titleStyle={TEXT_STYLES.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 12, paddingTop: 28, paddingBottom: 24, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 156, height: 112 },
  title: { textAlign: 'center', fontFamily: FONTS.appFontMedium, fontSize: 20, lineHeight: 26 },
  text: { textAlign: 'center' },
  button: { height: 48, marginTop: 8, marginHorizontal: '5%', borderRadius: 8 },
});
