import type { ComponentProps } from "react";

// In fixed colours: each stands on a badge of its network's colour.
type GlyphProps = ComponentProps<"svg">;

export const FacebookIcon = (props: GlyphProps) => (
  <svg width={16} height={16} viewBox="0 0 16 16" fill="none" aria-hidden {...props}>
    <path
      d="M9.2 15V8.9h2.1l.4-2.5H9.2V4.9c0-.8.4-1.3 1.4-1.3h1.2V1.3C11.4 1.2 10.7 1.1 10 1.1c-2.1 0-3.4 1.3-3.4 3.5v1.8H4.3v2.5h2.3V15z"
      fill="#fff"
    />
  </svg>
);

export const InstagramIcon = (props: GlyphProps) => (
  <svg width={16} height={16} viewBox="0 0 16 16" fill="none" aria-hidden {...props}>
    <path
      d="M5 1.5h6A3.5 3.5 0 0 1 14.5 5v6a3.5 3.5 0 0 1-3.5 3.5H5A3.5 3.5 0 0 1 1.5 11V5A3.5 3.5 0 0 1 5 1.5ZM8 5.2a2.8 2.8 0 1 1 0 5.6a2.8 2.8 0 0 1 0-5.6M11.7 4.3v.01"
      stroke="#fff"
      strokeWidth={1.33333}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </svg>
);

export const LinkedinIcon = (props: GlyphProps) => (
  <svg width={16} height={16} viewBox="0 0 16 16" fill="none" aria-hidden {...props}>
    <g fill="#fff">
      <circle cx={3.1} cy={3.1} r={1.6} />
      <path d="M1.7 6h2.8v8.5H1.7z" />
      <path d="M6.3 6H9v8.5H6.3z" />
      <path d="M8.5 8.3C9 6.8 10 5.8 11.5 5.8c2.1 0 3 1.4 3 3.7v5h-2.8V10c0-1.2-.4-1.9-1.3-1.9-.9 0-1.4.7-1.4 1.9z" />
    </g>
  </svg>
);

export const TwitterIcon = (props: GlyphProps) => (
  <svg width={16} height={15} viewBox="0 0 16 15" fill="none" aria-hidden {...props}>
    <path
      d="M.5.5h4.7l3.5 4.7L12.8.5h1.9L9.6 6.4l5.9 8.1h-4.7L6.9 9.2l-4.6 5.3H.4L6 8ZM3.2 1.9l8.3 11.2h1.3L4.5 1.9Z"
      fill="#000"
      fillRule="evenodd"
    />
  </svg>
);

export const YoutubeIcon = (props: GlyphProps) => (
  <svg width={16} height={16} viewBox="0 0 16 16" fill="none" aria-hidden {...props}>
    <path
      d="M3.5 2.8Q8 2.3 12.5 2.8A2.5 2.5 0 0 1 14.8 5Q15.3 8 14.8 11A2.5 2.5 0 0 1 12.5 13.2Q8 13.7 3.5 13.2A2.5 2.5 0 0 1 1.2 11Q.7 8 1.2 5A2.5 2.5 0 0 1 3.5 2.8ZM6.5 5.5v5L10.8 8z"
      fill="#fff"
      fillRule="evenodd"
    />
  </svg>
);
