/*
 * Draws one centred column of picture, title, optional text and nested content, so that the views
 * around an upload share a layout. It keeps no state: the caller decides on icon, tone and words.
 * The title is a polite live region, so a title that changes while the view stays mounted can be
 * read out by a screen reader without cutting off speech.
 */
import type { ReactNode } from 'react';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface SVResultViewProps {
  Icon: LucideIcon;
  tone: 'accent' | 'success' | 'danger';
  title: string;
  /**
   * Left out, no text line is drawn. An empty string still draws one and takes up a row gap.
   */
  text?: string;
  children?: ReactNode;
  testID: string;
}

/** How the sending stands, or how it has ended. */
export const SVResultView = ({ Icon, tone, title, text, children, testID }: SVResultViewProps) => (
  <View style={styles.view} testID={testID}>
    <View style={styles.picture}>
      <Icon color={ROLES.light[tone]} size={48} strokeWidth={1.5} />
    </View>
    <RoleText accessibilityLiveRegion="polite" kind="title" style={styles.text}>
      {title}
    </RoleText>
    {text !== undefined && (
      <RoleText style={styles.text} tone="quiet">
        {text}
      </RoleText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  view: { alignItems: 'center', rowGap: 12, paddingTop: 32, paddingHorizontal: 16 },
  picture: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 56,
    backgroundColor: ROLES.light.inset,
  },
  text: { textAlign: 'center' },
});
