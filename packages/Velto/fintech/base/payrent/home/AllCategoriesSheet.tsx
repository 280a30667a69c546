/*
 * Lays out the open sections of categories in a list that scrolls, at most three quarters of
 * getHeight() tall. A press goes straight to onChoose: the sheet neither keeps the choice nor
 * closes itself, so whoever opens it has to do both. There is nothing further to expand here,
 * which is why that press does nothing.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { getOpenSections } from './categorySections';
import { homeStrings } from './homeStrings';
import { OptionList } from './OptionList';
import { NU_PAYMENT_OPTIONS_TEST_IDS as IDS } from './paymentOptionTestIds';

/** Every category, also those for which a section of the page has no room. */
export const AllCategoriesSheet = ({ onChoose }: { onChoose: (option: CategoryOption) => void }) => {
  const sections = useSuiteSelector(getOpenSections);
  // Read from the store and not passed in, so the mark on the chosen option matches the page
  // beneath.
  const selected = useSuiteSelector(POCSelectors.getRentTypeItem);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      style={{ maxHeight: 0.75 * getHeight() }}
      testID={IDS.CATEGORIES_LIST}
    >
      <RoleText kind="heading" testID={IDS.ALL_PAYMENTS_HEADER}>
        {homeStrings.allPayments}
      </RoleText>
      <OptionList
        flow={pocPaymentFlows.PAYMENT_FORM}
        onExpandPress={() => undefined}
        onPress={onChoose}
        sections={sections}
        selected={selected}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { gap: 20, paddingHorizontal: 24, paddingBottom: 32 } });
