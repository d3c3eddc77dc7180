/** Takes out the markers that car companies' terms carry, as "#FUEL_POLICY#". */
export const stripAnchors = (text: string) => text.replace(/#[A-Z_]+#/g, '');
