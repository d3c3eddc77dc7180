/**
 * Lets TypeScript accept CSS imports, whose contents are typed `any`.
 */
declare module '*.css';
