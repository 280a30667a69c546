/*
 * Draws one person's caps as editable cells, followed by two sums that can't be edited. A changed
 * cell goes up with its column, and the new value returns through row. If the caps now leave
 * somebody without listings, a tooltip says so, but not while a cell of the row is focused or
 * after it has been closed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SlotRow } from '../SubBrokerSlots';
import { CAP_HEIGHTS, capIn, listingsIn, type CapColumn } from './capColumns';
import { capStyles } from './capStyles';
import { CapTooltip } from './CapTooltip';
import { SlotCapCell } from './SlotCapCell';

interface SlotCapRowProps {
  subbrokerId: string;
  row: SlotRow;
  columns: readonly CapColumn[];
  /** They had listings, and have none now. */
  isRefused: boolean;
  handleCapChange: (column: CapColumn, count: number) => void;
}

/** What one of the team may have. */
export const SlotCapRow = ({ subbrokerId, row, columns, isRefused, handleCapChange }: SlotCapRowProps) => {
  // Who still types hasn't finished with it.
  const [isTyping, setTyping] = useState(false);
  // Set when the tooltip is closed. It hides the message and changes nothing about the caps, so
  // the person still counts as refused.
  const [isTold, setTold] = useState(false);
  // False for the others, which a style array skips.
  const own = row.is_parent && capStyles.own;
  // The first sum adds the listings of all slots: 2, none and 3 give 5. It follows the edits,
  // while the active listings are a given count.
  const renderSum = (count: number, isFirst: boolean) => (
    <View
      style={[capStyles.cell, capStyles.sum, isFirst && capStyles.first, own, { height: CAP_HEIGHTS.person }]}
    >
      <RoleText tone="quiet">{String(count)}</RoleText>
    </View>
  );
  return (
    <View style={capStyles.row} testID={`caps_${subbrokerId}`}>
      {columns.map((column) => (
        <SlotCapCell
          key={`${column.key}-${column.index}`}
          isFirst={column.isFirst}
          isOwn={row.is_parent}
          name={`${column.name}: ${row.name}`}
          onBlur={() => setTyping(false)}
          onChange={(count) => handleCapChange(column, count)}
          onFocus={() => {
            setTyping(true);
            // Touching a cell again takes back the closing, so a row still at zero shows the
            // tooltip once more after blur.
            setTold(false);
          }}
          testID={`cap_${column.key}_${column.index}`}
          value={capIn(row.slot_caps, column)}
        />
      ))}
      {renderSum(listingsIn(row.slot_caps), true)}
      {renderSum(row.active_listings_count, false)}
      {isRefused && !isTyping && !isTold && (
        <CapTooltip message={SELLER_CONSTANTS.LISTING_CANNOT_BE_ZERO} onClose={() => setTold(true)} />
      )}
    </View>
  );
};
