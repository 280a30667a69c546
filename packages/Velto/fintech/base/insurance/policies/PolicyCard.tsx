/*
 * Draws one policy as a bordered card: a pressable head with the order's rows, then the quick
 * links where `onLink` is given, and last the footer with the policy's actions. The card keeps no
 * state: presses hand the policy back through `onOpen` and `onLink`, and the handlers that remain
 * in the props go on to the footer as they are.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { Policy } from '../insuranceTypes';
import { PolicyOrderDetailRows } from '../PolicyOrderDetailRows';
import { PolicyActionsFooter, type PolicyHandlers } from './PolicyActionsFooter';
import { PolicyHead } from './PolicyHead';
import { insuranceDetailModalKeys, type QuickLinkKey } from './policyStrings';
import { QUICK_LINKS } from './QUICK_LINKS';

/**
 * Whether the footer is expanded follows from the links: a card without `onLink` passes
 * `isExpanded` as true, one with it as false.
 */
interface PolicyCardProps extends PolicyHandlers {
  data: Policy;
  /**
   * Gets the whole policy, not its id. The quick links and the footer lie outside this press area,
   * so using them doesn't open the policy as well.
   */
  onOpen: (policy: Policy) => void;
  /** With it, the card has the quick links, which also lead to a claim and to the certificate. */
  onLink?: (key: QuickLinkKey, policy: Policy) => void;
  /**
   * Comes last in the list of styles, so it can override the card's gap, radius and even the
   * themed border colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** A policy among others. */
export const PolicyCard = ({ data, onOpen, onLink, style, ...handlers }: PolicyCardProps) => {
  const { accent, inset, line } = useRoles();
  return (
    <Card style={[styles.card, { borderColor: line }, style]} testID={`policy_${data.order.orderId}`}>
      <PressArea onPress={() => onOpen(data)} style={styles.head} testID="policyOpen">
        <PolicyHead data={data} />
        <View>
          <PolicyOrderDetailRows
            order={data.order}
            renderTextRow={(label, value) => (
              <RoleText kind="note" numberOfLines={1} tone="quiet">
                {label + value}
              </RoleText>
            )}
          />
        </View>
      </PressArea>
      {onLink && (
        <View style={styles.links}>
          {Object.values(insuranceDetailModalKeys).map((key) => {
            // The chips stand as the keys do in `insuranceDetailModalKeys`, benefits first and
            // then FAQ; `QUICK_LINKS` is only asked for the title and icon of each key.
            const { title, Icon } = QUICK_LINKS[key];
            return (
              <PressArea
                key={key}
                onPress={() => onLink(key, data)}
                style={[styles.link, { backgroundColor: inset }]}
                testID={`policyLink_${key}`}
              >
                <Icon color={accent} size={16} />
                <RoleText kind="note">{title}</RoleText>
              </PressArea>
            );
          })}
        </View>
      )}
      <PolicyActionsFooter {...handlers} data={data} isExpanded={!onLink} />
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { gap: 16, borderWidth: 1, borderRadius: 16 },
  head: { flexGrow: 1, gap: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
});
