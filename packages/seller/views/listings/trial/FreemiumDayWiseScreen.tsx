/*
 * Shows an owner a short message for the current day of the trial, with one button that leads to
 * the leads tab. Seeing it and pressing the button are both reported with the day, so the two
 * events can be set against each other.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';
import { TRIAL_GREEN, type TrialNavigation } from './TrialNavigation';
import { freeTrialTexts } from './freeTrialTexts';

const { freemiumDayWise, freemiumExtraInfo } = freeTrialTexts;
/**
 * Shared by both events, so that they name the same origin.
 */
const FROM = { from: 'owner_freemium_daywise', screen: SCREENS.OWNER_DASHBOARD };

interface FreemiumDayWiseScreenProps extends TrialNavigation {
  /** Which day of the trial it is. */
  daysDiff?: number;
}

/** Reminds an owner each day whom their trial has brought. */
export const FreemiumDayWiseScreen = ({
  daysDiff = 0,
  navigation,
  navigateAfterClose,
}: FreemiumDayWiseScreenProps) => {
  // Reported once when it appears, and again only if the day changes while it is open.
  useEffect(() => trackEvent(EC.FREEMIUM_DAY, EA.SEEN, { day: daysDiff, ...FROM }), [daysDiff]);
  const press = (): void => {
    // Navigates first and tells the opener to close afterwards. The parameters are a copy, so the
    // shared texts are not handed out themselves.
    navigation.navigate('sellerHome', { screen: SCREENS.LEADS_TAB, params: { ...freemiumExtraInfo } });
    navigateAfterClose();
    trackEvent(EC.FREEMIUM_DAY, EA.CLICK, { day: daysDiff, btn: freemiumDayWise.bottomActionCTA, ...FROM });
  };
  return (
    <View style={styles.page} testID="freemiumDay">
      <RoleText kind="heading" style={styles.title}>
        {freemiumDayWise.title({ daysDiff })}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {freemiumDayWise.subTitle}
      </RoleText>
      <ActionButton
        backgroundColor={TRIAL_GREEN}
        containerStyle={styles.button}
        onPress={press}
        title={freemiumDayWise.bottomActionCTA}
        titleColor={COLORS.white}
        titleStyle={TEXT_STYLES.button}
      />
    </View>
  );
};

/**
 * On a page 360 wide the padding leaves 328 for the title; 40 percent of that is about 131, so the
 * minimum of 150 applies. The percentage takes over once more than 375 is left.
 */
const styles = StyleSheet.create({
  page: { rowGap: 12, paddingTop: 28, paddingBottom: 24, paddingHorizontal: 16 },
  // Narrow, so that it takes two lines or three.
  title: { alignSelf: 'center', width: '40%', minWidth: 150, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { height: 48, marginTop: 8, borderRadius: 8 },
});
