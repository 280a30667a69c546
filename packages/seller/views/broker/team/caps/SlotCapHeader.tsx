/*
 * Draws the two heading lines of the cap table: group titles above, column names below. The lines
 * are laid out separately, so a group's width has to equal that of its columns together. The
 * column names follow getCapColumns and then the two sums, just as the cells below do.
 */
import { View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SubBrokerSlots } from '../SubBrokerSlots';
import { CAP_HEIGHTS, CAP_WIDTH, getCapColumns, SUM_WIDTH } from './capColumns';
import { capStyles } from './capStyles';

const { ACTIVE_LISTINGS, CAPS_ALLOCATION, CAPS_BENEFITS, LISTING_CAP } = SELLER_CONSTANTS;

/** What is shared out, in two groups. */
export const SlotCapHeader = ({ meta }: Pick<SubBrokerSlots, 'meta'>) => {
  // Three products make a group of 3 × 80 = 240 points. A group without columns has width 0 and is
  // left out, or its border and padding would still take up room. The last one has no title and
  // stands as a blank over the two sums, 2 × 60 = 120.
  const groups = [
    { title: CAPS_ALLOCATION, width: meta.products_info.length * CAP_WIDTH },
    { title: CAPS_BENEFITS, width: meta.benefits_info.length * CAP_WIDTH },
    { title: '', width: 2 * SUM_WIDTH },
  ].filter(({ width }) => width > 0);
  // The sum style has to come after cell, as its width of 60 replaces the 80 there.
  const renderHeading = (key: string, name: string, isFirst: boolean, isSum: boolean) => (
    <View
      key={key}
      style={[
        capStyles.cell,
        isSum && capStyles.sum,
        isFirst && capStyles.first,
        { height: CAP_HEIGHTS.heading },
      ]}
    >
      <RoleText kind="note" numberOfLines={2} style={capStyles.text} tone="quiet">
        {name}
      </RoleText>
    </View>
  );
  return (
    <View>
      <View style={capStyles.row}>
        {groups.map(({ title, width }) => (
          <View
            key={title}
            style={[
              capStyles.cell,
              capStyles.first,
              { width, height: CAP_HEIGHTS.group },
              title !== '' && { backgroundColor: ROLES.light.accent },
            ]}
          >
            <RoleText kind="note" numberOfLines={1} style={{ color: ROLES.light.card }}>
              {title}
            </RoleText>
          </View>
        ))}
      </View>
      <View style={capStyles.row}>
        {getCapColumns(meta).map(({ key, index, name, isFirst }) =>
          renderHeading(`${key}-${index}`, name, isFirst, false),
        )}
        {renderHeading('cap', LISTING_CAP, true, true)}
        {renderHeading('active', ACTIVE_LISTINGS, false, true)}
      </View>
    </View>
  );
};
