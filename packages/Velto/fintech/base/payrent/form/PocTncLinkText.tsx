/*
 * Gives the common terms text its small, dim look and opens its link in the in-app web view
 * through the shared navigation ref, so it needs no navigation from its parent; while the ref is
 * empty a press does nothing. Other props are spread last and win over those set here, whereas the
 * two styles are merged on top of the defaults.
 */
import { StyleSheet } from 'react-native';
import type { ComponentProps } from 'react';
import { TncLinkText } from '@tavreno/common/ui/sections/TncLinkText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { getNavigationRefV2 } from '../../shared/navigationRefs';

/** What a payer agrees to by paying, with a link to read it. */
export const PocTncLinkText = ({
  isBold = false,
  linkStyle,
  textStyle,
  ...rest
}: Omit<ComponentProps<typeof TncLinkText>, 'openLink'>) => (
  <TncLinkText
    fromPoc
    linkStyle={[styles.link, isBold && styles.bold, linkStyle]}
    openLink={({ url }) => getNavigationRefV2().current?.navigate('IN_APP_WEB_VIEW', { url })}
    textStyle={[styles.text, textStyle]}
    {...rest}
  />
);

const styles = StyleSheet.create({
  text: { fontSize: scale(12), lineHeight: scale(16), color: VELTO_COLORS.white35 },
  link: { fontSize: scale(12), lineHeight: scale(14), letterSpacing: 0.3, marginLeft: 4 },
  bold: { fontFamily: FONTS.appFontMedium },
});
