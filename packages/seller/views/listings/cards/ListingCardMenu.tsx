/*
 * Puts a listing’s actions behind an overflow menu with a divider between neighbours. Opening the
 * menu sends a card event for the target, while pressing an entry calls the run of its own action.
 * The caller chooses the actions beforehand, and nothing is filtered here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuDivider } from '../../shared/MenuDivider';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { Analytics } from '../../shared/sellerEvents';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingTarget } from '../actions/ListingAction';
import type { OfferedAction } from '../actions/useListingActions';
import { sendCardEvent } from './sendCardEvent';

const { EVENT_ACTION, EVENT_LABEL } = Analytics;

interface ListingCardMenuProps {
  target: ListingTarget;
  /**
   * Shown in the order given. The names are the keys of the entries, so they must differ. A
   * divider goes before every entry but the first: three entries get two.
   */
  actions: readonly OfferedAction[];
}

/** What else can be done with the listing. No dots without an entry behind them. */
export const ListingCardMenu = ({ target, actions }: ListingCardMenuProps) =>
  actions.length > 0 && (
    <View style={styles.menu}>
      <OverflowMenu
        color={ROLES.light.accent}
        label="More for this listing"
        onOpen={() => sendCardEvent(EVENT_ACTION.VIEWED_EDIT_OPTION, target, EVENT_LABEL.editLabel)}
        testID="cardMenu"
      >
        {actions.map(({ name, title, run }, index) => (
          <Fragment key={name}>
            {index > 0 && <MenuDivider />}
            <MenuItem onPress={run}>{title}</MenuItem>
          </Fragment>
        ))}
      </OverflowMenu>
    </View>
  );

// The dots are larger to a finger than to the eye.
const styles = StyleSheet.create({ menu: { marginVertical: -10, marginRight: -14 } });
