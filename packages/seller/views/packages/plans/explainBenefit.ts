/**
 * Turns a benefit's info title into the text that explains it. The title is looked up as a key;
 * one that is not found is taken to be the explanation and comes back unchanged. This sentence is
 * a constant because two keys share it.
 */
const SEEN =
  'This benefit involves promoting your property through targeted email campaigns to a large database of potential buyers.';

/**
 * Keys match letter by letter, so capitals, spaces and underscores count: “position” gives its
 * sentence, while “Position” would come back as it is. A Map answers just to the keys set here; a
 * plain object would also answer to inherited names such as “constructor”.
 */
const EXPLANATIONS = new Map([
  ['unlimited leads', 'Number of interested buyers that can contact the owner for their listing.'],
  ['ready_list_buyer', 'Get a pre-made list of buyers who are interested in properties similar to your own.'],
  [
    'ready_list_tenant',
    'Get a pre-made list of tenants who are interested in properties similar to your own.',
  ],
  [
    'manager',
    'A Tavreno locality expert will be assigned, and they will gather your requirements, curate enquiries, arrange visits and provide end to end assistance in your sale process.',
  ],
  [
    'field_assistance_manager',
    'This benefit provides you with a dedicated field assistance manager who will assist you in the field with property visits and other related tasks.',
  ],
  [
    '100_percent_money_back',
    'Not happy with your service? Get 100% Money Back, no questions asked! *t&c applied',
  ],
  [
    'expert photography',
    'Get professional photography of the property. *Photography services are only available in some cities',
  ],
  [
    'unique',
    'With this benefit, your property will be labeled with a unique tag that distinguishes it from other similar properties',
  ],
  [
    'position',
    'This benefit ensures that your property ad will appear at the top of the search results page.',
  ],
  ['virtual_tour', SEEN],
  ['email', SEEN],
  [
    'privacy_of_owner_contact',
    'This benefit ensures that your contact information remains private and is not shared with potential buyers until you approve.',
  ],
]);

/** What a benefit means. Its info title is a key that is known here, or else says it itself. */
export const explainBenefit = (infoTitle: string): string => EXPLANATIONS.get(infoTitle) ?? infoTitle;
