/*
 * Draws a tinted card with a heading and a link to the property's insights. Only the line with the
 * link and its arrow can be pressed, not the whole card, and where it leads is up to the parent.
 * Without an onPress the link is still drawn, with EMPTY_STATE.METHOD as its handler.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { insightsInfo } from './landingTexts';

/** For who wants to know first what their property is worth. */
export const PropertyInsightsLink = ({ onPress = EMPTY_STATE.METHOD }: { onPress?: () => void }) => (
  <View style={styles.frame}>
    <TrendingUp color={ROLES.light.accent} size={28} />
    <View style={styles.words}>
      <RoleText kind="heading" numberOfLines={3}>
        {insightsInfo.heading}
      </RoleText>
      <PressArea
        accessibilityRole="link"
        hitSlop={12}
        onPress={onPress}
        style={styles.link}
        testID="propertyInsights"
      >
        <RoleText style={styles.underlined} tone="accent">
          {insightsInfo.link}
        </RoleText>
        <ArrowRight color={ROLES.light.accent} size={16} />
      </PressArea>
    </View>
  </View>
);

/**
 * alignSelf keeps the link as wide as its own content, so the empty space to its right does not
 * react beyond the hitSlop of 12.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ROLES.light.tint,
  },
  words: { flex: 1, rowGap: 6 },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 6, alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
