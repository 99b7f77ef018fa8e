/** A page knows neither. */
export const getDeviceName = async () => '';
export const getUptime = async (): Promise<number | undefined> => undefined;
