/*
 * Lays testimonials out in a horizontal list under one of three headings. On the home it is a
 * plain left-aligned heading; elsewhere it is a centred page title, with a subtitle where packages
 * are sold and a zigzag line otherwise. The same home flag also decides whether the cards get an
 * outline.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import type { Testimonial } from './Testimonial';
import { TestimonialCard } from './TestimonialCard';

interface OwnerTestimonialsProps {
  /**
   * When left out, the list is empty but the heading still shows. Keys must be unique, since the
   * list identifies its cards by them.
   */
  data?: readonly Testimonial[];
  /** Where packages are sold. */
  isPackageFlow?: boolean;
  /** On the home. */
  isDashboardFlow?: boolean;
}

const { OWNERS_SPEAK, TESTIMONIALS, TESTMONIAL_SUB_TEXT } = SELLER_CONSTANTS;

/**
 * The stroke is 2 wide and so reaches 1 beyond its points: from x 0 to 19 and from y 1 to 8, just
 * inside the 19 by 9 picture. Moving the end points outwards would clip the round caps.
 */
const ZigZag = () => (
  <Svg height={9} width={19}>
    <Polyline
      fill="none"
      points="1,7 5,2 9.5,7 14,2 18,7"
      stroke={ROLES.light.accent}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
    />
  </Svg>
);

/**
 * Used only off the home, so isPackageFlow has no effect when isDashboardFlow is set as well.
 */
const PageTitle = ({ hasSubtitle }: { hasSubtitle: boolean }) => (
  <View style={styles.pageTitle}>
    <RoleText style={styles.small} tone="accent">
      {TESTIMONIALS}
    </RoleText>
    {hasSubtitle ? <RoleText style={styles.subtitle}>{TESTMONIAL_SUB_TEXT}</RoleText> : <ZigZag />}
  </View>
);

/** What owners say who have sold or let with us. */
export const OwnerTestimonials = ({
  data = EMPTY_STATE.ARRAY,
  isPackageFlow = false,
  isDashboardFlow = false,
}: OwnerTestimonialsProps) => (
  <View testID="ownerTestimonials">
    {isDashboardFlow ? (
      <RoleText kind="heading" style={styles.title}>
        {OWNERS_SPEAK}
      </RoleText>
    ) : (
      <PageTitle hasSubtitle={isPackageFlow} />
    )}
    <FlatList
      contentContainerStyle={styles.cards}
      data={data}
      horizontal
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <TestimonialCard isOutlined={!isDashboardFlow} item={item} />}
      showsHorizontalScrollIndicator={false}
      style={{ width: WINDOW_WIDTH }}
    />
  </View>
);

/**
 * The list is as wide as the window and its 16 of side padding belongs to the scrolled content, so
 * cards can slide to the screen edge while the headings keep margins of their own.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 12, fontSize: 18, textAlign: 'left' },
  pageTitle: { alignItems: 'center', rowGap: 4, marginHorizontal: 16, marginBottom: 12 },
  small: { lineHeight: 16, textAlign: 'center' },
  subtitle: { ...FONTS.getFontStyle('500'), fontSize: 16, lineHeight: 20, textAlign: 'center' },
  cards: { columnGap: 12, paddingHorizontal: 16 },
});
