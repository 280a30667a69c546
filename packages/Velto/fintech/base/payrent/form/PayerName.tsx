import type { Ref } from 'react';
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { NameInput } from './NameInput';

/** The name that the receipt is written for. */
export const PayerName = ({ ref }: { ref?: Ref<FieldControl> }) => (
  <NameInput
    ref={ref}
    autoFillName={useSuiteSelector(getUserName)}
    component="tenantName"
    placeholder="Your name"
    testID={FENDLOW_FORM_TEST_IDS.RU_PAYMENT_FORM_NAME_TEXT_INPUT}
  />
);
