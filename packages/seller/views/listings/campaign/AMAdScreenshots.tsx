import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { PictureViewer, type ViewedPicture } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import type { AdCard } from './campaignActions';

/** As the viewer of pictures takes them. */
const parseAdSlotImages = (cards: readonly AdCard[]): readonly ViewedPicture[] =>
  cards.map(({ title, card_images_info: { banner_image_url: source } }) => ({ source, caption: title }));

/** The advertisements as people see them. */
export const AMAdScreenshots = () => {
  const cards = useSellerSelector(({ builderStats }) => builderStats.AMSlotImages);
  const [opened, setOpened] = useState<number>();
  if (!cards.length) return null;
  return (
    <View style={styles.section} testID="adScreenshots">
      <RoleText accessibilityRole="header" kind="heading" style={styles.title}>
        {AM_CONSTANTS.AD_SCREENSHOTS}
      </RoleText>
      <ScrollView contentContainerStyle={styles.strip} horizontal showsHorizontalScrollIndicator={false}>
        {cards.map(
          (
            { card_id: id, title, sub_title: subTitle, card_images_info: { banner_image_url: uri } },
            index,
          ) => (
            <View key={String(id)} style={styles.card}>
              <PressArea
                accessibilityLabel={`See ${title || 'the advertisement'}`}
                onPress={() => setOpened(index)}
                testID={`adScreenshot_${index}`}
              >
                <Picture source={{ uri }} style={styles.picture} />
              </PressArea>
              <RoleText numberOfLines={2} style={styles.name}>
                {title}
              </RoleText>
              <RoleText kind="note" numberOfLines={2} tone="quiet">
                {subTitle}
              </RoleText>
            </View>
          ),
        )}
      </ScrollView>
      <PictureViewer
        onClose={() => setOpened(undefined)}
        pictures={parseAdSlotImages(cards)}
        start={opened}
        visible={opened !== undefined}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  title: { marginHorizontal: 16, fontSize: 18, lineHeight: 24 },
  strip: { columnGap: 12, paddingHorizontal: 16 },
  card: { width: 168, rowGap: 2 },
  picture: { width: 168, height: 112, marginBottom: 6, borderRadius: 8, backgroundColor: ROLES.light.inset },
  name: { fontFamily: FONTS.appFontMedium },
});
