import { StyleSheet, View } from 'react-native';
import { BackgroundImageView } from '@tavreno/common/ui/images/BackgroundImageView';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KIT_IMAGES } from '@tavreno/common/ui/images/KIT_IMAGES';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Example, Examples } from './Examples';

const isAnimation = (name: string): boolean => /lottie|loader|animation/i.test(name);
const pictures = { ...COMMON_ICONS, ...KIT_IMAGES };
const names = (Object.keys(pictures) as (keyof typeof pictures)[]).sort();

export const ImagesPart = () => (
  <Examples>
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
