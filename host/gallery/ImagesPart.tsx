/*
 * Lays out the packaged pictures and animations by name, and shows how the image components deal
 * with tints, frames and sources that fail. The two icon tables are merged into one, and a test on
 * the name decides whether an entry is drawn as an image or as a Lottie animation. A separate
 * example opens a viewer at the picture that was pressed, with SVG drawings made in code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BackgroundImageView } from '@tavreno/common/ui/images/BackgroundImageView';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KIT_IMAGES } from '@tavreno/common/ui/images/KIT_IMAGES';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { PictureViewer, type ViewedPicture } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Example, Examples } from './Examples';

/**
 * Goes by the name alone and ignores case, so a name with 'loader' in it lands among the
 * animations whatever it holds, while placeholderListView stays a picture. Without a g flag the
 * expression keeps no position between calls, so it can be tested on one name after another.
 */
const isAnimation = (name: string): boolean => /lottie|loader|animation/i.test(name);
/**
 * For a name in both tables the entry of KIT_IMAGES wins, and the name is shown once.
 */
const pictures = { ...COMMON_ICONS, ...KIT_IMAGES };
/**
 * The default sort compares character codes, so names that start with a capital come before those
 * in lower case.
 */
const names = (Object.keys(pictures) as (keyof typeof pictures)[]).sort();

/** As high as it is wide, with its number on it. */
const drawn = (number: number, colour: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300"><rect width="400" height="300" fill="${colour}"/>` +
      `<path d="M40 260V120L200 40l160 80v140z" fill="none" stroke="white" stroke-width="8"/>` +
      `<text x="200" y="200" font-size="90" text-anchor="middle" fill="white">${number}</text></svg>`,
  )}`;

/**
 * The source is the key of its thumbnail and must be unique. The third has no caption, so its
 * label falls back to 'Picture 3', and the last shows a picture that fails to load. The drawings
 * are percent-encoded because the # of a colour would otherwise start a fragment and cut the data
 * URI short.
 */
const VIEWED: readonly ViewedPicture[] = [
  { source: drawn(1, '#5e23dc'), caption: 'Living room' },
  { source: drawn(2, '#0a7d4f'), caption: '2D - 3 BHK floor plan' },
  { source: drawn(3, '#b3401f') },
  { source: '/assets/lost.webp', caption: 'One that can’t be reached' },
];

const ViewerExample = () => {
  // Closing changes isOpen and keeps start, so the viewer isn't sent back to the first picture
  // while it closes. The start is an index into VIEWED, which is also the list that the viewer
  // gets, so both must keep the same order.
  const [viewed, setViewed] = useState<{ isOpen: boolean; start: number }>({ isOpen: false, start: 0 });
  return (
    <Example style={styles.row} title="PictureViewer: press a picture">
      {VIEWED.map(({ source, caption }, start) => (
        <PressArea
          key={source}
          accessibilityLabel={caption ?? `Picture ${start + 1}`}
          onPress={() => setViewed({ isOpen: true, start })}
        >
          <KitImage source={source} style={[styles.picture, styles.frame]} />
        </PressArea>
      ))}
      <PictureViewer
        onClose={() => setViewed((last) => ({ ...last, isOpen: false }))}
        pictures={VIEWED}
        start={viewed.start}
        visible={viewed.isOpen}
      />
    </Example>
  );
};

/**
 * Both shelves filter the same names with the same test, one of them negated, so a name appears on
 * exactly one of them.
 */
export const ImagesPart = () => (
  <Examples>
    <ViewerExample />
    <Example style={styles.shelf} title="The packaged pictures">
      {names
        .filter((name) => !isAnimation(name))
        .map((name) => (
          <View key={name} style={styles.slot}>
            <KitImage resizeMode="contain" source={pictures[name]} style={styles.picture} />
            <AppText lineHeight={11} numberOfLines={2} size={9} align="center">
              {name}
            </AppText>
          </View>
        ))}
    </Example>
    <Example style={styles.shelf} title="The animations">
      {names.filter(isAnimation).map((name) => (
        <LottieAnimation key={name} autoPlay source={pictures[name]} style={styles.animation} />
      ))}
    </Example>
    <Example style={styles.row} title="Tinted, none, and one that can't be reached">
      <KitImage source={COMMON_ICONS.close} style={styles.picture} tintColor={COLORS.purple} />
      <KitImage source="" style={[styles.picture, styles.frame]} />
      <KitImage source="/assets/lost.webp" style={[styles.picture, styles.frame]} />
      <HeaderBackButton />
    </Example>
    <Example title="BackgroundImageView">
      <BackgroundImageView source={COMMON_ICONS.placeholderListView} style={styles.banner}>
        <AppText>Over its picture</AppText>
      </BackgroundImageView>
    </Example>
  </Examples>
);

/**
 * The widths set the columns of the shelves: 25% puts four pictures in a row, 50% two animations.
 */
const styles = StyleSheet.create({
  // Grey, for the white ones among them.
  shelf: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 8,
    paddingVertical: 12,
    rowGap: 12,
    backgroundColor: '#b4b8c8',
  },
  slot: { width: '25%', paddingHorizontal: 4, alignItems: 'center', rowGap: 4 },
  picture: { width: 40, height: 40 },
  frame: { borderWidth: 1, borderColor: COLORS.grey4 },
  animation: { width: '50%', height: 120 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, marginHorizontal: 16 },
  banner: { height: 120, padding: 16 },
});
