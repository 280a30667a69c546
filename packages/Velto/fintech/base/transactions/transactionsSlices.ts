import { searchSuggestions } from './searchSuggestions';
import { transactions } from './transactions';

export const transactionsSlices = { searchSuggestions, transactions };
