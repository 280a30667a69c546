import { saveDownload } from '@tavreno/common/platform/files';
import { leadUrls } from '../../leadUrls';
import { EXPORT } from './EXPORT';

export interface LeadsFileQuery {
  /** Days, as 2025-03-31. */
  start_time?: string;
  end_time?: string;
  /** "buy,rent" */
  service_types?: string;
  property_category_id?: string;
  project_id?: string;
}

/** Gets a text that tells of the success, or nothing. */
export type ToldOfFile = (message?: string) => void;

/** Saves the leads of some days as a table. The host takes nothing but an address: the login has to stand in it. */
export const downloadLeadsFromURL = async (
  query: LeadsFileQuery,
  loginAuthToken: string,
  tell: ToldOfFile,
): Promise<void> => {
  const { start_time = '', end_time = '', service_types = '', property_category_id = '', project_id } = query;
  const parts = {
    start_time,
    end_time,
    service_types,
    property_category_id,
    login_auth_token: loginAuthToken,
  };
  const asked = Object.entries({ ...parts, ...(project_id && { project_id }) });
  const text = asked.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  const hasCome = await saveDownload(`${leadUrls.downloadLeads()}?${text}`, 'leads.csv');
  tell(hasCome ? EXPORT.DOWNLOADED : undefined);
};

/** An example of the table that tells how many leads have ended. */
export const downloadSampleLeadsDisposition = async (tell: ToldOfFile): Promise<void> => {
  const hasCome = await saveDownload(leadUrls.downloadSampleLeadDispositionFile(), 'sampleDisposition.csv');
  tell(hasCome ? EXPORT.SAMPLE_DOWNLOADED : undefined);
};
