/*
 * Shows which picture is in sight out of how many. The page is kept here and set through the ref,
 * so that a scrolling parent can move the counter without rendering itself again.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';

export interface ImageCountHandle {
  /** Takes the place of the picture in sight, from 0. */
  updateCount: (index: number) => void;
}

interface ImageCountBadgeProps {
  imagesCount?: number;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ImageCountHandle>;
}

/** "3/12" over the pictures of a home. */
export const ImageCountBadge = ({ imagesCount = 0, containerStyle, ref }: ImageCountBadgeProps) => {
  const [page, setPage] = useState(1);
  // Index 2 shows as 3. An index of -1, which an empty strip gives, or NaN falls back to page 1.
  useImperativeHandle(ref, () => ({ updateCount: (index) => setPage(index + 1 || 1) }), []);
  if (!imagesCount) return null;
  return (
    <View style={[styles.badge, containerStyle]}>
      <BaseText look={styles.text}>{`${page}/${imagesCount}`}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10, backgroundColor: COLORS.black70 },
  text: { fontFamily: FONTS.appFont, fontSize: 11, lineHeight: 14, color: COLORS.white },
});
