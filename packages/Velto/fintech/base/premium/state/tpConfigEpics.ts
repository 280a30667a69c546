/*
 * Fetches the premium configuration and the vendor offer, each on its own action, and hands the
 * result or the error to the matching set action. Both pass their answer through dataOr, which
 * falls back to what the state already holds.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { parseConfigData } from './parseTpConfig';
import { TpConfigActions as Actions } from './TpConfigActions';

const getTPConfigData = (): string => rentPayUrl('v1/premium/configuration');
const getTpVendorOfferDataApi = (): string => rentPayUrl('v1/premium/vendor-offer');

/** An answer that says nothing leaves what was there, and ends the waiting. */
const dataOr = <Known>(answer: unknown, read: (data: unknown) => unknown, known: Known): unknown => {
  // When data is empty, known goes back without passing through read, so it must already have the
  // shape that read gives.
  const { data } = fieldsOf(answer);
  return isEmpty(data) ? known : read(data);
};

const fetchTpConfigData = suiteRequest({
  on: Actions.getTpConfigData,
  public: true,
  request: (_action, _state, { ajax }) => ajax(getTPConfigData()),
  // The success action is sent even for an empty answer, carrying the old parsed configuration.
  done: (answer, _action, { configData }) =>
    Actions.setTpConfigData(dataOr(answer, parseConfigData, configData.tp.data)),
  failed: (error) => Actions.setTpConfigError(error),
});

const fetchTpVendorOfferData = suiteRequest({
  on: Actions.getTpVendorOfferData,
  public: true,
  request: (_action, _state, { ajax }) => ajax(getTpVendorOfferDataApi()),
  // Unlike the configuration, this data is stored as it came.
  done: (answer, _action, { configData }) =>
    Actions.setTpVendorOfferData(dataOr(answer, (data) => data, configData.tpVendorOfferData.data)),
  failed: (error) => Actions.setTpVendorOfferError(error),
});

export const tpConfigEpics = [fetchTpConfigData, fetchTpVendorOfferData];
