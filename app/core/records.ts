/** Named settings of a brand, a property or a company, as the backend sends them. */
export type Presets = Record<string, unknown>;

export type Id = number | string;
