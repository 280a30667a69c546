/*
 * Shows the title and content that belong to one quick link of a policy. The key in the props
 * picks both, the title from `QUICK_LINKS` and the content from the table here, so a new link
 * needs an entry in each.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { InsuranceOrderTimeline } from '../success/InsuranceOrderTimeline';
import { ClaimStepsList } from './ClaimSteps';
import { PersonalDetailsModal } from './PersonalDetailsModal';
import { PolicyBenefitsModal } from './PolicyBenefitsModal';
import { PolicyFaqContent } from './PolicyFaqContent';
import { insuranceDetailModalKeys as keys, type QuickLinkKey } from './policyStrings';
import type { QuickLinkProps } from './quickLink';
import { QUICK_LINKS } from './QUICK_LINKS';

/**
 * The type demands an entry for every key, so a forgotten one fails to compile. The entries are
 * called as plain functions and not mounted as components, so hooks belong in the components they
 * return.
 */
const contents: Readonly<Record<QuickLinkKey, (props: QuickLinkProps) => ReactNode>> = {
  [keys.BENEFITS]: (props) => <PolicyBenefitsModal {...props} />,
  [keys.FAQ]: ({ data }) => <PolicyFaqContent selectedItem={data.selectedItem} />,
  // Gets all the props, because it has to close the sheet before it opens the edit screen.
  [keys.PERSONAL_DETAILS]: (props) => <PersonalDetailsModal {...props} />,
  [keys.RAISE_CLAIM]: ({ data }) => <ClaimStepsList selectedItem={data.selectedItem} />,
  [keys.TRANSACTION_STATUS]: ({ data }) => <InsuranceOrderTimeline selectedItem={data.selectedItem} />,
};

/** What a quick link of a policy leads to. */
export const InsuranceDetailModalContent = (props: QuickLinkProps) => {
  const { key } = props.data;
  return (
    <View style={styles.content} testID={`quickLink_${key}`}>
      <RoleText kind="title">{QUICK_LINKS[key].title}</RoleText>
      {contents[key](props)}
    </View>
  );
};

const styles = StyleSheet.create({ content: { gap: 20, paddingHorizontal: 24 } });
