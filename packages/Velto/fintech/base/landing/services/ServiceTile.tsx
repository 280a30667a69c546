/*
 * Draws one service of the tenant grid: a square grey box with the picture, an optional tag over
 * its top edge, and the name below. The tile knows nothing of tracking or navigation; the grid
 * passes in the press handler and decides whether the tag may show.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { VeltoService } from '../landingContent';
import { getGridBoxWidth } from './grid';
import { PinkTextBadge } from './PinkTextBadge';
import { RoundedGreyCard } from './RoundedGreyCard';

interface ServiceTileProps {
  service: VeltoService;
  /**
   * Permission only: the badge also needs a tag on the service itself.
   */
  showTag: boolean;
  onPress: () => void;
}

export const ServiceTile = ({ service, showTag, onPress }: ServiceTileProps) => {
  const { displayName, imageUrl, orderType, tag } = service;
  return (
    <PressArea
      activeOpacity={0.7}
      debounceTime={500}
      onPress={onPress}
      style={styles.tile}
      testID={`service-${orderType}`}
    >
      <RoundedGreyCard style={styles.box}>
        <KitImage cacheImage resizeMode="contain" source={imageUrl} style={styles.picture} />
      </RoundedGreyCard>
      {showTag && tag ? (
        <View style={styles.tag}>
          <PinkTextBadge text={tag} />
        </View>
      ) : null}
      <BaseText look={styles.name} numberOfLines={2}>
        {displayName}
      </BaseText>
    </PressArea>
  );
};

/**
 * On a screen of 360 this is (360 - 48 - 3 * 20) / 4 = 63.
 */
const width = getGridBoxWidth();
/** The longest words, as in "Rent Agreement", are wider than the tile of a narrow phone. */
const nameWidth = Math.max(width, 65);

/**
 * The name's margins are negative when it is wider than the tile: (63 - 65) / 2 = -1 on each side,
 * so it stays centred without widening the column. From a width of 65 upwards they are 0. The tag
 * likewise reaches 8 past both sides of the tile.
 */
const styles = StyleSheet.create({
  tile: { width, alignItems: 'center' },
  box: { width, height: width, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '64%', height: '64%' },
  tag: { position: 'absolute', top: -9, left: -8, right: -8, alignItems: 'center' },
  name: {
    marginTop: 8,
    maxWidth: nameWidth,
    marginHorizontal: (width - nameWidth) / 2,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
    color: VELTO_COLORS.grey20,
  },
});
