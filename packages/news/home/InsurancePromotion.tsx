/*
 * Shows a card that promotes the cyber insurance, and asks the host app to open its insurance
 * screen when the button is pressed. Showing the card and pressing the button are tracked under
 * the same category and label, so the two can be compared.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import { NEWS_ICONS } from '../NEWS_ICONS';
import { textStyles } from '../parts/textStyles';

const { CYBER } = NEWS_CONSTANTS;
const LABEL = { type: CYBER.CYBER_SAFE };

/** The host sells the insurance on a screen of its own. */
const openInsurance = (): void => {
  // The press is tracked before the host is asked to navigate, while the news is still on screen.
  trackEvent(EC.INSURANCE_HOOKS, EA.CLICKED, LABEL);
  NewBridgeModule.sendNavigationEvent({
    action: CYBER.NAVIGATE_TO_INSURANCE,
    params: { insuranceType: CYBER.CYBER_INSURANCE },
  });
};

export const InsurancePromotion = () => {
  // The empty dependency list counts the card once per mount, however often it renders.
  useEffect(() => trackEvent(EC.INSURANCE_HOOKS, EA.SECTION_SEEN, LABEL), []);
  return (
    <View style={styles.card}>
      <KitImage resizeMode="contain" source={NEWS_ICONS.cyberHook} style={styles.picture} />
      <BaseText look={textStyles.cardTitle}>{CYBER.TITLE}</BaseText>
      <BaseText look={textStyles.summary}>{CYBER.SUBTITLE}</BaseText>
      <ActionButton
        backgroundColor={COLORS.purple}
        containerStyle={styles.button}
        debounceTime={500}
        onPress={openInsurance}
        testID="upgradeInsurance"
        title={CYBER.UPGRADE}
      />
    </View>
  );
};

/**
 * The picture is positioned absolutely, so it takes no room in the column and adds no gap. It is
 * also the first child, so text and button are drawn over it where they meet.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: scale(16),
    padding: 16,
    borderRadius: 14,
    backgroundColor: COLORS.purple21,
  },
  button: { alignSelf: 'flex-start', height: 40, marginTop: 6, paddingHorizontal: 20 },
  picture: { position: 'absolute', right: 8, bottom: 10, width: scale(104), height: scale(91) },
});
