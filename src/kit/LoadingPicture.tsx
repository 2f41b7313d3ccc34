const keyRows = [112, 136, 160, 184].map(y => `M66 ${y}h256`).join('')

/** Keyboard and mouse in outline, where something will be that is still on its way. */
export const LoadingPicture = ({ className }: { className?: string }) => (
  <svg
    className={className}
    viewBox="0 0 508 235"
    fill="none"
    stroke="url(#outline)"
    strokeWidth="4"
    aria-hidden="true"
  >
    <linearGradient id="outline" gradientUnits="userSpaceOnUse" x1="30" x2="478">
      <stop stopColor="#74ebd5" />
      <stop offset="1" stopColor="#9face6" />
    </linearGradient>
    <linearGradient id="fading" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="62" y2="20">
      <stop stopColor="#74ebd5" />
      <stop offset="1" stopColor="#8accde" stopOpacity="0" />
    </linearGradient>
    <path d="M170 62l14-42M206 62l14-42" stroke="url(#fading)" strokeWidth="5" />
    <rect x="32" y="84" width="324" height="130" rx="18" />
    <path d={keyRows} strokeWidth="14" strokeDasharray="16 8" opacity="0.8" />
    <rect x="390" y="84" width="86" height="130" rx="43" fill="url(#outline)" fillOpacity="0.4" />
    <path d="M433 108v24" strokeWidth="6" strokeLinecap="round" />
  </svg>
)
