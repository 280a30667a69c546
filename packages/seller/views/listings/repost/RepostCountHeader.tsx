/*
 * Draws the icon, an optional line with the reposts that remain, and the title for RepostListing.
 * It holds no state; everything shown comes from its props and fixed texts.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { REPOST_PROPERTY } from '../../shared/LISTING_CONSTANTS';

interface RepostCountHeaderProps {
  title?: string;
  repostCount?: number;
  /**
   * Apart from the count, because 0 is a number worth showing while an unknown one is not: a
   * missing repostCount becomes 0 and would read as none left.
   */
  isRepostCountVisible?: boolean;
  /**
   * Applied after the base text style, so it wins where both set the same property.
   */
  titileStyle?: StyleProp<TextStyle>;
}

/** Heads the question about a repost. */
export const RepostCountHeader = ({
  title = '',
  repostCount = 0,
  isRepostCountVisible = false,
  titileStyle,
}: RepostCountHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.icon}>
      <RefreshCw color={ROLES.light.accent} size={28} />
    </View>
    {isRepostCountVisible && (
      <BaseText look={styles.text}>
        {`${REPOST_PROPERTY.REPOST_REMAINIG} `}
        <BaseText look={styles.count}>{repostCount}</BaseText>
      </BaseText>
    )}
    <BaseText accessibilityRole="header" look={[styles.text, titileStyle]}>
      {title}
    </BaseText>
  </View>
);

/**
 * The radius of 28 is half of 56, which makes the icon's ground a circle.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', rowGap: 12 },
  icon: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: ROLES.light.tint,
  },
  text: {
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: ROLES.light.text,
  },
  count: { fontFamily: FONTS.appFontBold, fontSize: 14, color: ROLES.light.text },
});
