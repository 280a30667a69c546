/*
 * Draws one offer as a single pressable card, with the texts on the left and an optional picture
 * on the right. The action is only a line of text: the press belongs to the whole card, so there
 * is one handler and no button inside. Texts may grow only slightly with the system font size and
 * are cut after one or two lines, which keeps the cards of a row close in height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface OfferBannerProps {
  /**
   * Rendered inside a text element of at most two lines, so it should be a string or nested text.
   */
  title: ReactNode;
  text?: string;
  /** What a press does. */
  action: string;
  onPress: () => void;
  /**
   * Only undefined leaves the picture out, and the texts then take the full width. Callers with an
   * empty address have to turn it into undefined first.
   */
  picture?: KitImageSource;
  /**
   * Fills the background of the card; without one the light tint is used.
   */
  color?: string;
  /** Beneath the texts. */
  children?: ReactNode;
  testID?: string;
}

/** A page of a row of offers. All of it can be pressed. */
export const OfferBanner = ({
  title,
  text,
  action,
  onPress,
  picture,
  color = ROLES.light.tint,
  children,
  testID,
}: OfferBannerProps) => (
  <PressArea onPress={onPress} style={[styles.banner, { backgroundColor: color }]} testID={testID}>
    <View style={styles.texts}>
      <RoleText kind="button" maxFontSizeMultiplier={1.1} numberOfLines={2} style={styles.title}>
        {title}
      </RoleText>
      {text && (
        <RoleText kind="note" maxFontSizeMultiplier={1.1} numberOfLines={2} tone="quiet">
          {text}
        </RoleText>
      )}
      {children}
      <RoleText maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.action} tone="accent">
        {`${action} ›`}
      </RoleText>
    </View>
    {picture !== undefined && <KitImage resizeMode="contain" source={picture} style={styles.picture} />}
  </PressArea>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: scale(120),
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  texts: { flex: 1, rowGap: 2 },
  title: { fontSize: 15, lineHeight: 18 },
  action: { lineHeight: 18, fontFamily: FONTS.appFontMedium },
  picture: { width: 88, height: 84 },
});
