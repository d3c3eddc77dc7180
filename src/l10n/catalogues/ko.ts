/*
 * Provides the catalogue that the "ko" entry of available_translations loads.
 */
import type { MessageCatalog } from '../MessageCatalog';

const catalogue: MessageCatalog = {};

export default catalogue;
