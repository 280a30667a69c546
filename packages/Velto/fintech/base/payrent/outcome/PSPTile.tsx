/*
 * Draws one offer as a picture with text laid over the part that the picture leaves free. The
 * tile's action type and value together pick both from a fixed table, and a pair that isn't in it
 * draws nothing. The texts come from the tile's placeholders and pass through
 * `checkAndReplacePSPTilesValue`, which writes in numbers from the config, the payment's fee and
 * the subscription.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { ConvFee } from '../state/pocTypes';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import type { PSPTile as Tile } from './PSPActions';
import { PSPSelectors } from './PSPSelectors';
import { PSPUtils } from './PSPUtils';
import { TILE_IMAGES } from './TILE_IMAGES';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';

const MARGIN = 24;
/** The pictures are drawn 314 by 92. */
const UNIT = (WINDOW_WIDTH - 2 * MARGIN) / 314;
/**
 * Worked out once, when the module loads. On a window 362 wide, `UNIT` is (362 - 48) / 314 = 1 and
 * a tile is 92 high; on one 676 wide it is 2, and the tile is 184 high.
 */
export const TILES_HEIGHT = 92 * UNIT;

export interface TileLook {
  /** What it offers, with the picture of the same name. */
  kind: keyof typeof TILE_IMAGES;
  /** What the picture leaves free for the text. */
  room: Pick<ViewStyle, 'left' | 'right'>;
}

const { actionTypes, actionValues } = PSPUtils.PSPTiles;

/**
 * Keyed by type and value with a space between, such as `Modal TnC`. `getTileLook` builds its key
 * the same way, so the two must change together.
 */
const LOOKS: Readonly<Record<string, TileLook | undefined>> = {
  [`${actionTypes.modal} ${actionValues.tnc}`]: { kind: 'payAgain', room: { left: 32, right: 131 * UNIT } },
  [`${actionTypes.redirection} ${actionValues.pocURL}`]: {
    kind: 'otherCategories',
    room: { left: 101 * UNIT, right: 32 },
  },
  [`${actionTypes.modal} ${actionValues.duruvoZivo}`]: {
    kind: 'subscription',
    room: { left: 101 * UNIT, right: 32 },
  },
  [`${actionTypes.whatsapp} ${actionValues.referral}`]: {
    kind: 'invitation',
    room: { left: 112 * UNIT, right: 32 },
  },
};

/** Nothing for a tile that leads to what can't be opened here. */
export const getTileLook = ({ actionType, actionValue }: Tile): TileLook | undefined =>
  LOOKS[`${actionType} ${actionValue}`];

interface PSPTileProps {
  item: Tile;
  /** Of the payment that went through. */
  fee?: ConvFee;
  onPress: () => void;
}

/** Something to go on with after a payment. */
export const PSPTile = ({ item, fee, onPress }: PSPTileProps) => {
  const config = useSuiteSelector(PSPSelectors.getPSPTilesConfigData);
  const { discount, totalSavings } = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  const look = getTileLook(item);
  // Stands after the hooks, so that they run in the same order whether or not the tile has a look.
  if (!look) return null;
  const subscription = { discount, totalSavings: numberOf(totalSavings) };
  const fill = (name: string): string =>
    PSPUtils.checkAndReplacePSPTilesValue(textOf(item.offerPlaceHolders[name]), config, fee, subscription);
  // Filled ahead of the markup, because an empty result leaves out the whole line and the title is
  // then centred alone.
  const subTitle = fill('subTitle');
  return (
    <PressArea onPress={onPress} style={styles.tile} testID={IDS.PSPTileRender}>
      <KitImage source={TILE_IMAGES[look.kind]} style={styles.picture} />
      <View style={[styles.texts, look.room]}>
        <RoleText kind="heading" numberOfLines={2}>
          {fill('title')}
        </RoleText>
        {subTitle !== '' && (
          <RoleText kind="note" numberOfLines={2}>
            {subTitle}
          </RoleText>
        )}
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  tile: { height: TILES_HEIGHT, borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  texts: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', gap: 4 },
});
