/** One section of the home dashboard; the dashboard maps `name` to a widget and hands it `props`. */
export type DashboardSection = { name: string; props?: Record<string, unknown> };
