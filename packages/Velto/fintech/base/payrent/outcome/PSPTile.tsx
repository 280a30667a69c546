import { StyleSheet, View, type ViewStyle } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { PSPTile as Tile } from './PSPActions';
import { PSPSelectors } from './PSPSelectors';
import { PSPUtils } from './PSPUtils';
import { TILE_IMAGES } from './TILE_IMAGES';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';

const MARGIN = 24;
/** The pictures are drawn 314 by 92. */
const UNIT = (WINDOW_WIDTH - 2 * MARGIN) / 314;
export const TILES_HEIGHT = 92 * UNIT;

interface TileLook {
  picture: number;
  /** What the picture leaves free for the text. */
  room: Pick<ViewStyle, 'left' | 'right'>;
}

const { actionTypes, actionValues } = PSPUtils.PSPTiles;

/** Nothing for a tile that leads to what can't be opened here. */
export const getTileLook = ({ actionType, actionValue }: Tile): TileLook | undefined => {
  if (actionType === actionTypes.modal && actionValue === actionValues.tnc)
    return { picture: TILE_IMAGES.payAgain, room: { left: 32, right: 131 * UNIT } };
  if (actionType === actionTypes.redirection && actionValue === actionValues.pocURL)
    return { picture: TILE_IMAGES.otherCategories, room: { left: 101 * UNIT, right: 32 } };
  return undefined;
};

/** Something to go on with after a payment. */
export const PSPTile = ({ item, onPress }: { item: Tile; onPress: () => void }) => {
  const config = useSuiteSelector(PSPSelectors.getPSPTilesConfigData);
  const look = getTileLook(item);
  if (!look) return null;
  const fill = (name: string): string =>
    PSPUtils.checkAndReplacePSPTilesValue(textOf(item.offerPlaceHolders[name]), config);
  return (
    <PressArea onPress={onPress} style={styles.tile} testID={IDS.PSPTileRender}>
      <KitImage source={look.picture} style={styles.picture} />
      <View style={[styles.texts, look.room]}>
        <RoleText kind="heading" numberOfLines={2}>
          {fill('title')}
        </RoleText>
        <RoleText kind="note" numberOfLines={2}>
          {fill('subTitle')}
        </RoleText>
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  tile: { height: TILES_HEIGHT, borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  texts: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', gap: 4 },
});
