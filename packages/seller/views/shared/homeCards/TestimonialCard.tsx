/*
 * Draws one testimonial: the owner with picture, city and package, then the words, then who served
 * them if known, then stars and date. Pictures are looked up in HOME_CARD_IMAGES by the keys that
 * the item carries, so an item can name only pictures registered there.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { HOME_CARD_IMAGES } from './HOME_CARD_IMAGES';
import type { Testimonial } from './Testimonial';
import { TestimonialStars } from './TestimonialStars';

interface TestimonialCardProps {
  item: Testimonial;
  /** On a white page. */
  isOutlined: boolean;
}

/**
 * The row about who served the owner depends on rmName. With a name but no rmAvatarKey it shows
 * text alone; an rmAvatarKey without a name shows nothing.
 */
export const TestimonialCard = ({
  item: { ownerName, ownerCity, description, packageName, avatarKey, rmName, rmAvatarKey, time, stars },
  isOutlined,
}: TestimonialCardProps) => (
  <View style={[styles.card, isOutlined && styles.outlined]}>
    <View style={styles.person}>
      <KitImage source={HOME_CARD_IMAGES[avatarKey]} style={styles.face} />
      <View style={styles.fill}>
        <RoleText numberOfLines={1}>{ownerName}</RoleText>
        <RoleText kind="note" numberOfLines={1} tone="quiet">
          {`${ownerCity} · ${packageName}`}
        </RoleText>
      </View>
    </View>
    <RoleText style={styles.fill}>{description}</RoleText>
    {rmName && (
      <View style={styles.person}>
        {rmAvatarKey && <KitImage source={HOME_CARD_IMAGES[rmAvatarKey]} style={styles.manager} />}
        <RoleText kind="note" style={styles.fill} tone="quiet">
          {SELLER_CONSTANTS.SERVED_BY(rmName)}
        </RoleText>
      </View>
    )}
    <View style={styles.foot}>
      <TestimonialStars rating={stars} />
      <RoleText kind="note" tone="quiet">
        {time}
      </RoleText>
    </View>
  </View>
);

/**
 * fill acts along its parent's direction. In the person row it takes the width beside the picture:
 * 270 - 32 - 40 - 10 = 188, or 186 with the outline. On the description it takes spare height,
 * which keeps the foot at the bottom of a card taller than its text.
 */
const styles = StyleSheet.create({
  card: { flex: 1, width: 270, rowGap: 12, padding: 16, borderRadius: 10, backgroundColor: ROLES.light.card },
  outlined: { borderWidth: 1, borderColor: ROLES.light.line },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  face: { width: 40, height: 40 },
  manager: { width: 24, height: 24 },
  fill: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
