const DAY = 24 * 60 * 60 * 1000;

/** The sample data stays young: its times are told from today. `daysAgo(0.5)` is twelve hours back, `daysAgo(-1)` tomorrow. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString();

export const now = () => new Date().toISOString();

export const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
