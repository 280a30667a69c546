/*
 * Lays out a result of the verification over the height of the screen: a coloured band with an
 * icon, the words, optional further content and a footer. The tone picks the colours, and the
 * caller supplies the rest.
 */
import type { ReactNode } from 'react';
import type { LucideIcon } from 'lucide-react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface KycPageProps {
  /** In the middle of the band. */
  Icon: LucideIcon;
  /**
   * Used as a key both in BANDS and in ROLES.light, so a further tone needs a colour in each of
   * them.
   */
  tone: 'danger' | 'success';
  title?: string;
  text?: string;
  /**
   * Stands outside the scrolled part, so the buttons stay in view however long the content is; the
   * safe area keeps them clear of the bottom edge.
   */
  footer: ReactNode;
  /**
   * Comes beneath the words and scrolls with them.
   */
  children?: ReactNode;
  testID: string;
}

const BANDS = { danger: ['#b3141f', '#e2475a'], success: ['#0b7a4b', '#2fae78'] } as const;

/** Fills the modal box: a band with a picture, what is said beneath it, and what can be done. */
export const KycPage = ({ Icon, tone, title, text, footer, children, testID }: KycPageProps) => (
  <View style={[styles.page, { height: getHeight() }]} testID={testID}>
    <ScrollView bounces={false} contentContainerStyle={styles.content} style={styles.fill}>
      <Gradient colors={BANDS[tone]} style={styles.band}>
        <View style={styles.disc}>
          <Icon color={ROLES.light[tone]} size={56} strokeWidth={1.6} />
        </View>
      </Gradient>
      <View style={styles.words}>
        {title && (
          <RoleText kind="title" style={styles.centred}>
            {title}
          </RoleText>
        )}
        {text && (
          <RoleText style={styles.centred} tone="quiet">
            {text}
          </RoleText>
        )}
      </View>
      {children}
    </ScrollView>
    <SafeAreaView edges={['bottom']}>{footer}</SafeAreaView>
  </View>
);

/**
 * The page is given a height in numbers but may shrink if its box is lower. The disc is a circle,
 * as its radius of 56 is half of 112.
 */
const styles = StyleSheet.create({
  page: { flexShrink: 1, backgroundColor: ROLES.light.card },
  fill: { flex: 1 },
  content: { paddingBottom: 24 },
  band: { alignItems: 'center', justifyContent: 'center', height: 200, paddingTop: 16 },
  disc: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 56,
    backgroundColor: COLORS.white,
  },
  words: { rowGap: 8, paddingHorizontal: 24, paddingTop: 24 },
  centred: { textAlign: 'center' },
});
