/*
 * Draws the advised actions as cards, one for each group that the selector gives, with a line
 * between the actions of a group. A press reports the action to analytics and then hands its link
 * to the store, which has it opened. The same component serves the home and the listings tab, and
 * a flag adapts margins and the reported screen.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../analytics';
import { handleOpenURL } from '../linkActions';
import { SCREENS } from '../SCREENS';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../SELLER_TEST_IDS';
import { Analytics } from '../sellerEvents';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { getActionCards, type SellerAction } from './actionCardFacts';

interface ActionCardsProps {
  /** They stand among the listings, which have their own margins. */
  isFromListing?: boolean;
}

const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/**
 * Text and label are left out when they are empty strings, so that no blank row adds to the gap
 * between the words.
 */
const Action = ({
  action: { title, text, label },
  onPress,
}: {
  action: SellerAction;
  onPress: () => void;
}) => (
  <PressArea debounceTime={500} onPress={onPress} role="link" style={styles.action} testID="sellerAction">
    <View style={styles.words}>
      <RoleText>{title}</RoleText>
      {text !== '' && (
        <RoleText kind="note" tone="quiet">
          {text}
        </RoleText>
      )}
      {label !== '' && <RoleText tone="accent">{label}</RoleText>}
    </View>
    <ChevronRight color={ROLES.light.accent} size={20} />
  </PressArea>
);

/** What the back end advises a seller to do. */
export const ActionCards = ({ isFromListing = false }: ActionCardsProps) => {
  const dispatch = useSellerDispatch();
  // A list of groups, each a list of actions. With no groups the map below returns an empty array
  // and nothing is drawn.
  const cards = useSellerSelector(getActionCards);
  // Used for analytics only; it tells apart presses on the two screens.
  const screen = isFromListing ? SCREENS.LISTINGS_TAB : SCREENS.SELLER_HOME_SCREEN;
  const open = ({ key, url }: SellerAction): void => {
    trackEvent(EVENT_CATEGORY.DASHBOARD_ACTIONS, EVENT_ACTION.CLICKED, { card_name: key, screen });
    dispatch(handleOpenURL({ url }));
  };
  // Only the first card has the title, and only later ones a top margin. Groups of 2 and 1 actions
  // give two cards: the first with title and one dividing line, the second with neither.
  return cards.map((actions, place) => (
    <Card
      key={actions[0]?.key}
      style={[!isFromListing && styles.onHome, place > 0 && styles.next]}
      testID={SELLER_TEST_IDS.SELLER_HOME_ACTION_CARD}
      title={place ? undefined : SELLER_CONSTANTS.ACTION_CARDS_TITLE}
    >
      {actions.map((action, index) => (
        <Fragment key={action.key}>
          {index > 0 && <View style={styles.line} />}
          <Action action={action} onPress={() => open(action)} />
        </Fragment>
      ))}
    </Card>
  ));
};

const styles = StyleSheet.create({
  onHome: { marginHorizontal: 16 },
  next: { marginTop: 12 },
  action: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44 },
  words: { flex: 1, rowGap: 2 },
  line: { height: 1, marginVertical: 10, backgroundColor: ROLES.light.line },
});
