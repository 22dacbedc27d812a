/** 75 seconds as "1:15"; "00:00" as long as nothing is known. */
export const playTime = (seconds: number) => {
  const whole = Math.round(seconds);
  return whole > 0 && Number.isFinite(whole)
    ? `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
    : '00:00';
};
