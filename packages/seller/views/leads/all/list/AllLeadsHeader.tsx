/*
 * Draws the bar over the list of all leads: the count of active filters, the button that opens the
 * filter page, the switch between both ways to list leads, and a menu. From the menu a seller can
 * export leads, upload a CSV file with statuses, or download a sample of it. After an upload that
 * worked, the parent's callback runs, so that the list can load anew. Failures come back to the
 * seller as toasts.
 */
import { useStore } from 'react-redux';
import { View } from 'react-native';
import { pickDocument } from '@tavreno/common/platform/documentPicker';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { FilterSelector } from '../../../listings/filters/filters';
import { MenuItem } from '../../../shared/MenuItem';
import { OverflowMenu } from '../../../shared/OverflowMenu';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../../shared/state/SellerState';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { FilterHeader } from '../../../shared/tabs/FilterHeader';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { buildLeadFilterSummary } from '../../filters/buildLeadFilterSummary';
import { leadCategoryOf } from '../../lists/leadLists';
import { EXPORT } from '../export/EXPORT';
import { ExportLeadsSheet } from '../export/ExportLeadsSheet';
import { downloadSampleLeadsDisposition } from '../export/saveFile';
import { uploadCsvLeadDisposition } from '../marks/leadMarkActions';
import { getLeadSelection } from './allLeads';
import { LeadsSwitch } from './LeadsSwitch';

const { COMMERCIAL_LC, LEADS_PC } = SELLER_CONSTANTS;

/** As Android calls tables, and as iOS does. */
const TABLES = ['text/csv', 'text/comma-separated-values', 'public.comma-separated-values-text'];

/** How many things narrow the list, apart from what stands over it anyway. */
const countFilters = (state: SellerState): number => {
  const filters = FilterSelector.getLeadsFilters(state);
  // A price bound of -1 stands for no bound.
  const { minPrice, maxPrice, dateRange, followUpRange } = filters;
  // The sector is taken out because it is chosen above the list, and services go in empty for the
  // same reason. The keys that are left are counted whatever their values, so a key holding
  // undefined would add one as well.
  const { sector: _sector, ...told } = buildLeadFilterSummary(filters, { sector: '', services: [] });
  // Both price bounds count as one filter, and a date range counts by its start alone. With one
  // key in the summary, a minPrice of 500000 and a dateRange that has a start, the count is 1 + 2
  // = 3.
  const others = [
    dateRange.startDate !== undefined,
    followUpRange.startDate !== undefined,
    minPrice !== -1 || maxPrice !== -1,
  ];
  return Object.keys(told).length + others.filter(Boolean).length;
};

/** Marks many leads at once, by a table with their numbers. */
const useDispositionFile = (onMarked: () => void): (() => Promise<void>) => {
  const dispatch = useSellerDispatch();
  return async () => {
    // A rejected pick ends like an empty one: nothing is uploaded and no toast appears.
    const file = await pickDocument(TABLES).catch(() => undefined);
    if (!file) return;
    // The name is checked again after the picker: "leads.CSV" passes, "leads.csv.txt" does not.
    if (!/\.csv$/i.test(file.name)) return void dispatch(showNewToast('Please choose a CSV file.'));
    dispatch(
      uploadCsvLeadDisposition({
        file,
        // Despite its name this is also called with false, when the file wasn't taken. The list is
        // refreshed only after true.
        onUploadSuccess: (hasWorked) => {
          dispatch(
            showNewToast(
              hasWorked
                ? 'The statuses are updated'
                : 'The file wasn’t taken. It needs a line for each lead, as the sample has.',
            ),
          );
          if (hasWorked) onMarked();
        },
      }),
    );
  };
};

/** Over the list of all services: the way back to the others, the filter, and what else can be done with leads. */
export const AllLeadsHeader = ({ onMarked }: { onMarked: () => void }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { getState } = useStore<SellerState>();
  const count = useSellerSelector(countFilters);
  const sheet = useSheet();
  const uploadFile = useDispositionFile(onMarked);
  const { sector, services } = useSellerSelector(getLeadSelection);

  // Takes the fallback text first and gives back a function for the callee, which may pass a more
  // exact message. Only null or undefined falls back; an empty message would be shown as it is.
  const tell = (failure: string) => (message?: string) => void dispatch(showNewToast(message ?? failure));
  const openFilters = (): void => {
    // Read from the store at the press, so the filter page gets the selection of that moment and
    // not that of the last render.
    const selection = getLeadSelection(getState());
    navigation.navigate('LEAD_FILTERS', { sector: selection.sector, services: selection.services });
  };
  return (
    <View>
      <FilterHeader
        count={count}
        menu={
          <OverflowMenu label="More about leads" testID="leadsMenu">
            <MenuItem onPress={sheet.open}>Take leads along</MenuItem>
            <MenuItem onPress={() => void uploadFile()}>Statuses from a file</MenuItem>
            <MenuItem onPress={() => void downloadSampleLeadsDisposition(tell(EXPORT.SAMPLE_FAILED))}>
              Sample of such a file
            </MenuItem>
          </OverflowMenu>
        }
        onPressFilter={openFilters}
        testID="allLeadsFilters"
        title={LEADS_PC}
      >
        <LeadsSwitch />
      </FilterHeader>
      <ExportLeadsSheet
        initial={{ category: leadCategoryOf(sector === COMMERCIAL_LC), services }}
        sheet={sheet}
        tell={tell(EXPORT.DOWNLOAD_FAILED)}
      />
    </View>
  );
};
