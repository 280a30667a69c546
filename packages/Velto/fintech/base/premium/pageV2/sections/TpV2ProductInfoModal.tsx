/*
 * Shows a sheet with a heading and one bulleted explanation. The explanation arrives as a route
 * parameter from whoever opens the modal, so the sheet reads no store state.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import type { PageV2Routes } from '../pageV2Routes';
import { STRINGS } from '../state/STRINGS';
import { ShopSheet } from './ShopSheet';

interface TpV2ProductInfoModalProps {
  /**
   * Ties the parameters to this route's entry in the navigator's types. The benefits section
   * navigates here only when info gives non-empty text, and textOf turns the same value into text
   * again on arrival.
   */
  route: RouteProp<PageV2Routes, 'TP_V2_PACKAGE_INFO_MODAL'>;
}

/** Explains a benefit. */
export const TpV2ProductInfoModal = ({ route }: TpV2ProductInfoModalProps) => (
  <ShopSheet>
    <BaseText accessibilityRole="header" look={styles.title}>
      {STRINGS.DEDICATED_RELATIONSHIP_MANAGER_GUIDE}
    </BaseText>
    <View style={styles.row}>
      <View style={styles.dot} />
      <BaseText look={styles.text}>{textOf(route.params.info)}</BaseText>
    </View>
  </ShopSheet>
);

/**
 * The text takes the width left by the dot and wraps within it. The dot's radius is half its size
 * of 4, which makes it round.
 */
const styles = StyleSheet.create({
  title: {
    ...Titles.t16_500,
    marginHorizontal: 26,
    marginBottom: 20,
    color: Generic.white80,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Generic.white60 },
  text: { ...SubTitles.s14_400, lineHeight: 20, flex: 1, color: Generic.white60 },
});
